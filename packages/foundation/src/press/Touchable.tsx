import { type ReactNode, type Ref, useEffect, useRef } from "react";
import { Pressable, StyleSheet, View, type PressableProps, type StyleProp, type ViewStyle } from "react-native";

import { watchDoubleTap } from "./DoubleTapShield";
import { useHasBeenSeen } from "./useHasBeenSeen";

export type TouchableProps = Omit<PressableProps, "children" | "style" | "disabled"> & {
  /** What a screen reader says. Needed when the content holds no text. */
  label?: string;
  disabled?: boolean;
  /** The chosen one of several tabs, radios or chips. */
  selected?: boolean;
  /** The state of a checkbox, switch or radio. */
  checked?: boolean;
  /** 1 gives no press feedback. */
  pressedOpacity?: number;
  /** Below 1 the control shrinks while it is pressed. */
  pressedScale?: number;
  /** For controls packed edge to edge, where an enlarged touch area would cover the neighbours. */
  exactTouchArea?: boolean;
  /**
   * For a control that books, pays or submits: it takes no press until it can have been seen, so that a double tap on the
   * step before does not fall through to it. A control that serves several steps passes the step's name.
   */
  commits?: boolean | string | number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<View>;
};

const MIN_TOUCH_SIZE = 44;

/** Each role has its own way to say "chosen"; any other is invalid in the browser. */
function selectionProps(role: TouchableProps["role"], selected: boolean | undefined) {
  if (selected === undefined) return undefined;
  if (role === "tab" || role === "option") return { "aria-selected": selected };
  const accessibilityState = { selected };
  if (role === "button") return { accessibilityState, "aria-pressed": selected };
  return { accessibilityState, "aria-checked": selected };
}

/** The base of every control: role, label, state, press feedback and a touch area of at least 44 points. */
export function Touchable({ commits = false, ...props }: TouchableProps) {
  return commits === false ? <Control {...props} /> : <CommittingControl {...props} commits={commits} />;
}

function CommittingControl({ commits, disabled, onPress, ...props }: TouchableProps) {
  const seen = useHasBeenSeen(commits);
  // A busy phone can hand the second half over once the control has been seen.
  const isSecondHalf = useRef<() => boolean>(undefined);
  useEffect(() => {
    if (!seen) isSecondHalf.current = watchDoubleTap();
  }, [seen, commits]);

  return (
    <Control
      {...props}
      disabled={disabled || !seen}
      onPress={(event) => {
        if (!isSecondHalf.current?.()) onPress?.(event);
      }}
    />
  );
}

function Control({
  role = "button",
  label,
  selected,
  checked,
  pressedOpacity = 0.7,
  pressedScale = 1,
  exactTouchArea = false,
  style,
  children,
  ...props
}: TouchableProps) {
  return (
    <Pressable
      role={role}
      aria-label={label}
      aria-checked={checked}
      {...selectionProps(role, selected)}
      {...props}
      style={({ pressed }) => [
        style,
        pressed && pressedOpacity < 1 && { opacity: pressedOpacity },
        pressed && pressedScale < 1 && { transform: [{ scale: pressedScale }] },
      ]}
    >
      {!exactTouchArea && <View style={styles.touchArea} />}
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // The browser has no hit slop; an unseen child that overflows a small control does the same everywhere.
  touchArea: {
    position: "absolute",
    top: "50%",
    left: "50%",
    width: "100%",
    height: "100%",
    minWidth: MIN_TOUCH_SIZE,
    minHeight: MIN_TOUCH_SIZE,
    transform: [{ translateX: "-50%" }, { translateY: "-50%" }],
  },
});
