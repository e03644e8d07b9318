import { ScrollView, View } from "react-native";

import type { SettlingScrollViewProps } from "./types";

/** A scroll view that says when it has come to rest. */
export function SettlingScrollView({ spoken, onSettled, onDragStart, ...props }: SettlingScrollViewProps) {
  const view = (
    <ScrollView
      nestedScrollEnabled
      {...props}
      onScrollBeginDrag={onDragStart}
      onMomentumScrollEnd={({ nativeEvent: { contentOffset } }) =>
        onSettled?.(props.horizontal ? contentOffset.x : contentOffset.y)
      }
    />
  );
  // A scroll view itself drops its name, value and actions.
  return spoken ? <View {...spoken}>{view}</View> : view;
}
