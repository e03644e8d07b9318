/*
 * One step of a numbered list: a rail with the number in a disc, and beside it the title, the
 * description and any children the caller nests. Unless `isLast` is set, a dashed line follows the
 * disc down the rail, so a list has to set that flag on its final step itself.
 */
import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";

import { background, content, stroke } from "../../shared-core/tokens/FitColors";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { Disc, Fill, Row } from "../../shared-core/ui/layout";

type Props = PropsWithChildren<{ number: number; title: string; description: string; isLast?: boolean }>;

/** A numbered step, joined to the next by a dashed line. */
export function Step({ number, title, description, isLast = false, children }: Props) {
  return (
    <Row gap={12} style={styles.step}>
      <View style={styles.rail}>
        <Disc size={40} color={background.primary.quaternary}>
          <FitText variant="body2SemiBold" color={content.primary.default}>
            {number}
          </FitText>
        </Disc>
        {!isLast && <View style={styles.line} />}
      </View>
      <Fill gap={6} style={styles.words}>
        <FitText variant="body2SemiBold" color={content.gray.emphasis}>
          {title}
        </FitText>
        <Caption variant="body3Regular">{description}</Caption>
        {children}
      </Fill>
    </Row>
  );
}

/**
 * The line has no height of its own: `stretch` makes the rail as tall as the words, and `flex: 1`
 * gives the line whatever the disc leaves.
 */
const styles = StyleSheet.create({
  step: { alignItems: "stretch" },
  rail: { alignItems: "center" },
  line: { flex: 1, borderLeftWidth: 1, borderStyle: "dashed", borderColor: stroke.gray.rest },
  words: { paddingVertical: 10 },
});
