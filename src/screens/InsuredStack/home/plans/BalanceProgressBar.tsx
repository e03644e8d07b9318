import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

import type { OpdBalanceStatus } from "@/model/slots";

import { balanceColors, remainingShare } from "./balance";

type Props = { balance: number; total: number; balanceStatus: OpdBalanceStatus | undefined };

/** The used share covers the track from the left. */
export function BalanceProgressBar({ balance, total, balanceStatus }: Props) {
  const colors = balanceColors(balanceStatus);
  const share = useSharedValue(0);
  const usedWidth = useAnimatedStyle(() => ({ width: `${100 - share.get()}%` }));

  useEffect(() => {
    share.set(withTiming(remainingShare(balance, total), { duration: 800 }));
  }, [share, balance, total]);

  return (
    <View style={[styles.track, { backgroundColor: colors.remaining }]}>
      <Animated.View style={[styles.fill, { backgroundColor: colors.used }, usedWidth]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 5.5, overflow: "hidden", borderRadius: 3 },
  fill: { height: "100%" },
});
