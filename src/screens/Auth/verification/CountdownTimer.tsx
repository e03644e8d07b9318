import { useEffect, useEffectEvent, useState } from "react";
import type { StyleProp, TextStyle } from "react-native";

import { AppText } from "@/components/text/AppText";
import { formatCountdown } from "@/services/dates/countdown";
import { useNow } from "@foundation/timing/useNow";

type Props = {
  /** Seconds, counted from when the timer is first shown. */
  until?: number;
  onFinish?: () => void;
  style?: StyleProp<TextStyle>;
};

export function CountdownTimer({ until = 60, onFinish, style }: Props) {
  // Timers pause while the user is away reading the message, so the clock is read instead of counting ticks.
  const [end] = useState(() => Date.now() + until * 1000);
  const remaining = Math.max(0, Math.round((end - useNow(1000, end)) / 1000));
  const finish = useEffectEvent(() => onFinish?.());

  useEffect(() => {
    if (remaining === 0) finish();
  }, [remaining]);

  return (
    <AppText role="timer" variant="body3Medium" style={style}>
      {formatCountdown(remaining)}
    </AppText>
  );
}
