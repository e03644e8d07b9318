/*
 * Cards for picking an answer, either one of several (radio) or many (checkbox). OptionCard is the
 * pressable frame and takes free content, while TextOption fills it with texts and an OptionMark.
 * None of them remembers a choice: the parent passes checked and changes it in onPress.
 */
import { StyleSheet } from "react-native";

import { Touchable, type TouchableProps } from "@foundation/press/Touchable";

import { background, content, stroke } from "../../shared-core/tokens/FitColors";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { CheckedIcon, UncheckedIcon } from "../../shared-core/ui/icons";
import { Disc, Fill, cardStyle } from "../../shared-core/ui/layout";

type Props = Pick<TouchableProps, "style" | "children"> & {
  role: "radio" | "checkbox";
  checked: boolean;
  onPress: () => void;
};

export function OptionCard({ style, ...props }: Props) {
  // Later styles win, so the chosen look overrides the resting border, and the caller's own style
  // overrides both. The role and the checked state also reach the Touchable through the spread.
  return <Touchable {...props} style={[cardStyle, styles.card, props.checked && styles.chosen, style]} />;
}

/** A choice of a title, an optional second line and a mark. */
export function TextOption({ title, description, ...props }: Props & { title: string; description?: string }) {
  return (
    <OptionCard {...props}>
      <Fill gap={4}>
        <FitText variant="body2Medium" color={props.checked ? content.primary.default : content.gray.emphasis}>
          {title}
        </FitText>
        {description ? <Caption>{description}</Caption> : null}
      </Fill>
      <OptionMark role={props.role} checked={props.checked} />
    </OptionCard>
  );
}

/**
 * A checkbox has a ready icon for each state. A radio is drawn here: a ring of 24 that is filled
 * when checked, with a white dot of 8 inside.
 */
export function OptionMark({ role, checked }: Pick<Props, "role" | "checked">) {
  if (role === "checkbox") return checked ? <CheckedIcon /> : <UncheckedIcon />;
  return (
    <Disc size={24} style={[styles.ring, checked && styles.filled]}>
      {checked && <Disc size={8} color={content.gray.white} />}
    </Disc>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: "row", alignItems: "center", gap: 12, borderColor: stroke.gray.default },
  chosen: { borderColor: stroke.primary.emphasis, backgroundColor: background.primary.light },
  ring: { borderWidth: 1, borderColor: content.gray.secondary },
  filled: { borderColor: stroke.primary.emphasis, backgroundColor: background.primary.default },
});
