import type { ReactNode, Ref } from "react";
import type { ScrollView, ScrollViewProps, StyleProp, ViewProps, ViewStyle } from "react-native";

export interface PullControlProps {
  refreshing: boolean;
  onRefresh: () => void;
  color: string;
  /** Pushes the spinner down, below a header that lies over the list. */
  offset?: number;
  /** The scroll view hands itself to its refresh control. */
  children?: ReactNode;
}

export interface SettlingScrollViewProps extends ScrollViewProps {
  /** The role, name, value and actions that a screen reader gets, for a view that is a control as a whole. */
  spoken?: ViewProps;
  /** Scrolling has come to rest at this offset along the view's axis. */
  onSettled?: (offset: number) => void;
  /** The user, not the app, has begun to scroll. */
  onDragStart?: () => void;
  ref?: Ref<ScrollView>;
}

export interface OffstageProps {
  hidden: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
