import { Fragment, type ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";

type Props = {
  label?: string;
  /** Draws the children this many times, as the rows of a list. */
  repeat?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Holds the blocks that stand in for loading content, and announces them as one busy indicator. */
export function Skeleton({ label = "Loading", repeat = 1, style, children }: Props) {
  return (
    <View accessible role="progressbar" aria-label={label} style={style}>
      {Array.from({ length: repeat }, (_, index) => (
        <Fragment key={index}>{children}</Fragment>
      ))}
    </View>
  );
}
