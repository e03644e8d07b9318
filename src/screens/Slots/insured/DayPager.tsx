/*
 * Keeps a strip of days and a swipeable pager on the same index, both of which report a change
 * through selectDay by date. Before there are pages, a loader, a failure or an empty notice takes
 * their place. Each page then decides for itself whether to show slots, a notice, a loader or an
 * error, from its own entry and request.
 */
import { StyleSheet, View } from "react-native";

import { LoadFailure } from "@/components/feedback/LoadFailure";
import { Divider } from "@/components/layout/Divider";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import type { BookingObject, SelectedTime } from "@/model/booking";
import { isRegionPakistan } from "@/services/dates/zones";
import { Pager } from "@foundation/scroll/Pager";
import { isTextEnlarged } from "@foundation/text/enlarged";

import { DayStrip } from "../DayStrip";
import { jumpToDay, nextFreeDayOf } from "../nextFreeDay";
import { BookingTermsNotice } from "./BookingTermsNotice";
import { DateChip } from "./chips";
import { CompleteDaySlots } from "./CompleteDaySlots";
import { type DayPage, FIRST_LOAD_DAYS } from "./dayPages";
import { slotOf } from "./dayParts";
import { PageLoader, PageNotice } from "./PageNotice";
import type { InsuredSlots } from "./useInsuredSlots";

type Props = {
  slots: InsuredSlots;
  booking: BookingObject | undefined;
  /**
   * The page goes along with the slot, because a SelectedTime built here holds only part, index
   * and time, and not the day.
   */
  onSlotClicked: (page: DayPage, slot: SelectedTime) => void;
};

/** The bar of days, and under it a page for each. */
export function DayPager(props: Props) {
  const { pages, index, loading, error, reload, selectDay } = props.slots;
  // The order matters: loading hides whatever else is known, and an error takes over the view only
  // when there are no pages. With pages present, they stay on show in spite of the error.
  if (loading) return <PageLoader />;
  if (error && pages.length === 0) return <LoadFailure error={error} onRetry={reload} />;
  if (pages.length === 0) return <PageNotice text={"The doctor is not available for booking \n at the moment"} />;

  return (
    <View style={styles.stack}>
      <Divider color={ClassicColors.separator_color} />
      <DayStrip
        days={pages.map(({ listed }) => listed)}
        selectedIndex={index}
        chipWidth={isTextEnlarged() ? 104 : 72}
        gap={16}
        renderChip={({ date }, selected) => (
          <DateChip date={date} selected={selected} onPress={() => selectDay(date)} />
        )}
      />
      {!isRegionPakistan() && (
        <CustomFontTextView style={styles.zoneNote}>All time slots are in your local time</CustomFontTextView>
      )}
      <Pager
        count={pages.length}
        index={index}
        onIndexChange={(position) => selectDay(pages[position]?.listed.date)}
        renderPage={(position) => <Page {...props} position={position} />}
      />
    </View>
  );
}

/**
 * Works through the cases from the most to the least known: loaded slots, a loaded day without
 * any, a day known to be off, a failed request, and last a request still without a result.
 */
function Page({ slots, booking, onSlotClicked, position }: Props & { position: number }) {
  const page = slots.pages[position];
  if (!page) return null;

  const { listed, entry } = page;
  const next = nextFreeDayOf(
    listed,
    slots.pages.map((other) => other.listed),
  );
  // Without a next free day there is no jump, and the notices below appear without a button.
  const jump = next && {
    label: `Next available day ${next.name}`,
    onPress: () => jumpToDay(slots.selectDay, next.date),
  };

  // An entry means that this day's reply is in, though it may hold no slot. The selected time goes
  // only to the page at the current index; otherwise the same part and index would be marked on
  // neighbouring days too.
  if (entry) {
    return (
      <>
        {slotOf(entry) ? (
          <CompleteDaySlots
            day={entry}
            selectedTime={position === slots.index ? slots.selectedTime : undefined}
            onSlotClicked={(slot) => onSlotClicked(page, slot)}
          />
        ) : (
          <PageNotice text="No free time slots available for selected date" action={jump} />
        )}
        {booking && <BookingTermsNotice bookingObj={booking} />}
      </>
    );
  }

  // The first load would have brought this day's slots, had it any.
  const isKnownDayOff = position < FIRST_LOAD_DAYS && listed.next_available_date !== listed.date;
  // Checked before the request, so such a day gets its notice at once instead of a loader.
  if (isKnownDayOff)
    return <PageNotice text={`No free time slots available for ${listed.formatted_date}`} action={jump} />;

  const error = slots.requestFor(page)?.error;
  // No entry and no error covers both a running request and one not yet made, and both show the
  // loader.
  if (!error) return <PageLoader />;
  // The retry selects this page's own date again, so it also works as a day selection.
  return <PageNotice text={error} action={{ label: "Try again", onPress: () => slots.selectDay(listed.date) }} />;
}

const styles = StyleSheet.create({
  stack: { gap: 16 },
  zoneNote: { ...commonStyles.regularTextStyle, textAlign: "center", color: ClassicColors.neutral_Gray },
});
