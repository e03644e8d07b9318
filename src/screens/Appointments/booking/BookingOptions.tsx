/*
 * Offers the things a user can do with an appointment, in a sheet behind a three-dot button. The
 * button and the sheet share one open flag. Viewing the profile is on offer for each appointment,
 * while the reschedule and cancel rows depend on flags in the booking. Choosing a row hides the
 * sheet and passes the booking to the chosen action.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";

import { OptionRow } from "@/components/options/OptionRow";
import { Sheet } from "@/components/sheets/Sheet";
import { Colors } from "@/components/tokens/Colors";
import { overlays } from "@/components/tokens/overlays";
import type { BookingDetailRecord } from "@/model/bookingRecord";
import { Touchable } from "@foundation/press/Touchable";

import { toBool } from "../shared/bookingFields";
import { CalendarIcon, MoreVerticalIcon, TrashIcon, UserIcon } from "./icons";
import type { BookingActions } from "./useBookingActions";

/** An appointment's "More options" button and the sheet that it opens. */
export function BookingOptions({ detail, actions }: { detail: BookingDetailRecord; actions: BookingActions }) {
  const [open, setOpen] = useState(false);

  // Builds a press handler and runs nothing while rendering. Closing is part of each handler, so
  // the sheet does not stay open over whatever the action shows next.
  const closeAnd = (action: (booking: BookingDetailRecord) => void) => () => {
    setOpen(false);
    action(detail);
  };

  return (
    <>
      <Touchable label="More options" onPress={() => setOpen(true)}>
        <MoreVerticalIcon />
      </Touchable>
      <Sheet
        visible={open}
        label="Appointment options"
        backdropColor={overlays.inkScrim}
        onClose={() => setOpen(false)}
        contentStyle={styles.rows}
      >
        <OptionRow icon={UserIcon} label="View Doctor Profile" onPress={closeAnd(actions.viewProfile)} />
        {toBool(detail.reschedulable) && (
          <OptionRow icon={CalendarIcon} label="Reschedule Consultation" onPress={closeAnd(actions.reschedule)} />
        )}
        {toBool(detail.cancelable) && (
          <OptionRow
            icon={TrashIcon}
            label={detail.cancelable_label || "Cancel"}
            color={Colors.content.danger.emphasis}
            onPress={closeAnd(actions.cancel)}
          />
        )}
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 12, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 24 },
});
