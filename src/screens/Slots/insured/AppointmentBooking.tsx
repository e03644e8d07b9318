/*
 * Lays out the slot screen: the doctor's card, the day pager, the sheet of other locations and a
 * sticky button that confirms the booking. Data and actions come from useInsuredBooking, and the
 * one state held here is that of the sheet. A slot can be booked in two ways, by pressing it in
 * the pager or by confirming the selected one, and both end in the same book function.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";

import { StickyButtonsView } from "@/components/buttons/StickyButtonsView";
import { useHeaderBack } from "@/components/hooks/useHeaderBack";
import { Screen } from "@/components/layout/Screen";
import { isInsured } from "@/model/user";
import { leaveCall } from "@/navigation/leaveCall";
import { GoBack } from "@/navigation/NavigationHelpers";
import { useUser } from "@/state/hooks";
import { BookingDocHeaderCard } from "@/widgets/booking/BookingDocHeaderCard";
import { BookableHospitalsSheets } from "@/widgets/doctors/locationPicker/BookableHospitalsSheets";
import { useOpeningCount } from "@foundation/screen/useOpeningCount";

import { DateAndTimeView } from "./DateAndTimeView";
import { DayPager } from "./DayPager";
import { type InsuredSlotsProps, useInsuredBooking } from "./useInsuredBooking";

/**
 * The fromScreen param decides where back leads: after InstantSuccess it goes through leaveCall
 * with Home as the target, otherwise through the usual GoBack.
 */
function handleBackPress(screen: InsuredSlotsProps) {
  if (screen.route.params.fromScreen === "InstantSuccess") leaveCall(screen, "Home");
  else GoBack(screen);
}

/** The classic slot screen, on the road of patients with a health plan. */
export function AppointmentBooking(screen: InsuredSlotsProps) {
  // When the opening count changes, the new key makes React mount a fresh Slots, so the sheet and
  // the state in its hooks start over instead of carrying on from the previous opening.
  return <Slots key={useOpeningCount(screen.route.params)} {...screen} />;
}

function Slots(screen: InsuredSlotsProps) {
  const { slots, booking, book, hospital, canChangeLocation, otherLocations, changeLocation } =
    useInsuredBooking(screen);
  const isInsuredUser = isInsured(useUser());
  // The sheet keeps the list that it opened with while it slides away.
  const [sheet, setSheet] = useState({ visible: false, locations: otherLocations });
  // Goes through the same handler for the whole life of the screen, with the current props passed
  // at the time of the press.
  useHeaderBack(screen.navigation, () => handleBackPress(screen));

  const { selectedTime, loading } = slots;
  const page = slots.pages[slots.index];
  // True during the first load, or while the request for the page on show is running. A request
  // for some other day does not count, and without a page only the first load does.
  const isFetching = loading || (page !== undefined && slots.requestFor(page)?.loading === true);

  // The button is disabled until a time is selected, and its handler also checks for a page, since
  // page is undefined when the index has none.
  return (
    <Screen
      scroll
      edges={["bottom"]}
      contentStyle={styles.body}
      footer={
        <StickyButtonsView
          renderTopView={() => (
            <DateAndTimeView date={page?.listed.date} time={selectedTime?.time} isFetching={isFetching} />
          )}
          getButtonText="Confirm Booking"
          commits
          isDisabled={!selectedTime}
          onButtonPressed={() => page && selectedTime && book(page, selectedTime)}
        />
      }
    >
      <BookingDocHeaderCard
        bookingObject={booking}
        hospital={hospital}
        slotsLength={slots.pages.length}
        loading={loading}
        isInsuredUser={isInsuredUser}
        onChangeLocation={canChangeLocation ? () => setSheet({ visible: true, locations: otherLocations }) : undefined}
      />
      <DayPager slots={slots} booking={booking} onSlotClicked={book} />
      <BookableHospitalsSheets
        visible={sheet.visible}
        bookableHospitals={sheet.locations}
        maxHeight={600}
        onItemClick={changeLocation}
        onCloseSheet={() => setSheet({ ...sheet, visible: false })}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  body: { paddingBottom: 24 },
});
