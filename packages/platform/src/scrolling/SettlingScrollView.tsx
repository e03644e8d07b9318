import { ScrollView } from "react-native";

import type { SettlingScrollViewProps } from "./types";

/** A scroll view that says when it has come to rest. */
export function SettlingScrollView({ onSettled, onDragStart, ...props }: SettlingScrollViewProps) {
  return (
    <ScrollView
      nestedScrollEnabled
      {...props}
      onScrollBeginDrag={onDragStart}
      onMomentumScrollEnd={({ nativeEvent: { contentOffset } }) =>
        onSettled?.(props.horizontal ? contentOffset.x : contentOffset.y)
      }
    />
  );
}
