/*
 * Draws a single button that is first a countdown and then the way into the call. The start time
 * goes through `readDate` to milliseconds, `useTimeLeft` turns that into what remains, and the
 * button stays disabled as long as something remains.
 */
import Video from "lucide-react-native/icons/video";
import { useEffect } from "react";

import { Button } from "@/components/buttons/Button";
import { Colors } from "@/components/tokens/Colors";
import { readDate } from "@/services/dates/readDate";
import { log } from "@platform/log";

import { useTimeLeft } from "../call/useTimeLeft";

type Props = { startsAt: string | undefined; loading: boolean; onPress: () => void };

/** Counts down to the appointment, and then joins it. Without a time that can be read, there is no wait. */
export function ConsultationButton({ startsAt, loading, onPress }: Props) {
  const start = startsAt ? readDate(startsAt).valueOf() : NaN;
  const left = useTimeLeft(start);

  useEffect(() => {
    // A missing time is normal and stays silent; only text that is present but unreadable is
    // logged.
    if (startsAt && Number.isNaN(start)) log.warn("Invalid appointment_date:", startsAt);
  }, [startsAt, start]);

  return (
    <Button
      commits
      look="primary"
      size="large"
      color={Colors.background.accent.emphasis}
      icon={Video}
      disabled={left !== undefined}
      loading={loading}
      onPress={onPress}
    >
      {left ? `Start Call in ${left.hours} : ${left.minutes} : ${left.seconds}` : "Join Consultation"}
    </Button>
  );
}
