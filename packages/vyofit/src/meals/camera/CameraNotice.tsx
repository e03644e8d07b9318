/*
 * Centres a title with an optional spinner above it and any children below. The text and spinner
 * are white and no background is drawn here, so the parent has to supply a dark one.
 */
import type { PropsWithChildren } from "react";
import { StyleSheet } from "react-native";

import { content } from "../../shared-core/tokens/FitColors";
import { FitText } from "../../shared-core/ui/FitText";
import { Fill } from "../../shared-core/ui/layout";
import { Spinner } from "../../shared-core/ui/Spinner";

/** Words in the middle of the camera's dark screen. */
export function CameraNotice({ title, busy = false, children }: PropsWithChildren<{ title: string; busy?: boolean }>) {
  // The title carries the status role, which marks text that assistive technology may announce as
  // it changes.
  return (
    <Fill gap={16} style={styles.notice}>
      {busy && <Spinner size="large" color={content.gray.white} />}
      <FitText role="status" variant="body1SemiBold" color={content.gray.white} align="center">
        {title}
      </FitText>
      {children}
    </Fill>
  );
}

const styles = StyleSheet.create({ notice: { alignItems: "center", justifyContent: "center", padding: 32 } });
