/*
 * Gives the lack of slots and a failed load the same layout. NoSlotsAvailable and SlotsFailed turn
 * their props into an icon, a text and an action, and Notice draws these, with a button only when
 * there is an action.
 */
import type { LucideIcon } from "lucide-react-native";
import CalendarOff from "lucide-react-native/icons/calendar-off";
import CircleAlert from "lucide-react-native/icons/circle-alert";
import { StyleSheet, View } from "react-native";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { Touchable } from "@foundation/press/Touchable";

import type { NextFreeDay } from "../nextFreeDay";

/**
 * TimeSection passes neither prop when the whole calendar is empty; CalendarPage passes a handler
 * along with the next free day.
 */
type NoSlotsProps = { nextFreeDay?: NextFreeDay; onDayPress?: (date: string) => void };

export function NoSlotsAvailable({ nextFreeDay, onDayPress }: NoSlotsProps) {
  // Without a next free day this is undefined, and Notice leaves the button out.
  const jump = nextFreeDay && {
    label: `Next Available Slot ${nextFreeDay.name}`,
    onPress: () => onDayPress?.(nextFreeDay.date),
  };
  return <Notice icon={CalendarOff} text="No slots available" action={jump} />;
}

export function SlotsFailed({ message, onRetry }: { message: string; onRetry: () => void }) {
  return <Notice isFailure icon={CircleAlert} text={message} action={{ label: "Try again", onPress: onRetry }} />;
}

type NoticeProps = {
  icon: LucideIcon;
  text: string;
  /**
   * Gives the text the alert role, so that assistive technology can announce a failure; a plain
   * lack of slots gets no role.
   */
  isFailure?: boolean;
  action?: { label: string; onPress: () => void };
};

function Notice({ icon: Icon, text, isFailure, action }: NoticeProps) {
  return (
    <View style={styles.notice}>
      <View style={styles.outerDisc}>
        <View style={styles.innerDisc}>
          <Icon size={28} color={Colors.content.danger.emphasis} />
        </View>
      </View>
      <AppText role={isFailure ? "alert" : undefined} variant="body2Medium" align="center">
        {text}
      </AppText>
      {action && (
        <Touchable onPress={action.onPress} style={styles.button}>
          <AppText variant="body3Bold" color={Colors.content.primary.default} align="center">
            {action.label}
          </AppText>
        </Touchable>
      )}
    </View>
  );
}

/**
 * The radii make full circles: the inner disc is 28 + 2 × 16 = 60 wide with radius 36, the outer
 * one 60 + 2 × 12 = 84 with radius 48, each more than half the width.
 */
const styles = StyleSheet.create({
  notice: { alignItems: "center", gap: 16, paddingHorizontal: 24, paddingVertical: 32 },
  outerDisc: { padding: 12, borderRadius: 48, backgroundColor: Colors.background.danger.light },
  innerDisc: { padding: 16, borderRadius: 36, backgroundColor: Colors.background.danger.default },
  button: {
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.stroke.primary.emphasis,
  },
});
