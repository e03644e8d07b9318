import { useIsFocused, useNavigation } from "@react-navigation/native";
import { Component, type ReactNode, useEffect } from "react";
import { StyleSheet, View } from "react-native";

import { DeadEnd } from "@/components/feedback/DeadEnd";
import { GoBack } from "@/navigation/NavigationHelpers";
import { shieldLastTap } from "@foundation/press/DoubleTapShield";
import { coveredStyle } from "@platform/coveredStyle";
import { log } from "@platform/log";

interface BoundaryProps {
  onBack: () => void;
  children: ReactNode;
}

/** A screen that fails takes only itself down. React offers error boundaries as classes only. */
class ScreenBoundary extends Component<BoundaryProps> {
  override state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  override componentDidCatch(error: Error) {
    log.error("A screen failed:", error);
  }

  override render() {
    if (!this.state.failed) return this.props.children;
    return (
      <DeadEnd
        title="Something went wrong"
        message="This screen could not be shown."
        onBack={this.props.onBack}
        onRetry={() => this.setState({ failed: false })}
      />
    );
  }
}

function ScreenFrame({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  const focused = useIsFocused();
  // Going back shows a screen too, whose arrow lies under the same finger.
  useEffect(shieldLastTap, [focused]);

  return (
    <View style={[styles.fill, !focused && coveredStyle]}>
      <ScreenBoundary onBack={() => GoBack({ navigation })}>{children}</ScreenBoundary>
    </View>
  );
}

/** The `screenLayout` of every navigator. */
export const framed = ({ children }: { children: ReactNode }) => <ScreenFrame>{children}</ScreenFrame>;

const styles = StyleSheet.create({ fill: { flex: 1 } });
