/*
 * Mounts the doctor card on a real stack navigator with the app's store, presses the texts a
 * patient would see and checks what comes out. Bookings are judged by the current route, its
 * params and the store, calls by the numbers the fake phone was asked to open and the events it
 * logged. The target screens are blank, so a navigation can succeed without their real content.
 * Route checks follow the presses directly, while dialling is awaited because it may finish later
 * than the press.
 */
import { createNavigationContainerRef, NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import type { ComponentProps } from "react";

import type { DoctorRecord, PracticeLocationRecord } from "@/model/doctor";
import { DEFAULT_HELIVA_NUMBER } from "@/services/constants";
import { getRecentSearches } from "@/services/doctors/recentSearches";
import { store } from "@/state/store";
import { StoreProvider } from "@/state/StoreProvider";
import { phone } from "@test/phone";

import { DoctorListingItem } from "./DoctorListingItem";

const Stack = createStackNavigator();
const navigation = createNavigationContainerRef();
const Blank = () => null;

/**
 * The fee follows from the id, so place(2, ...) costs "2000" and a mixed-up location shows in both
 * fields. The defaults describe an in-person location that the app can book; changes are spread
 * last and win over them.
 */
const place = (id: number, name: string, changes?: Partial<PracticeLocationRecord>): PracticeLocationRecord => ({
  hospital_id: id,
  subs_name: name,
  fee: String(id * 1000),
  video_consultation: "0",
  has_active_subs: "1",
  allow_online_booking: "1",
  ...changes,
});
const clinic = place(1, "Garden Clinic");
const morning = place(2, "Morning Video", { video_consultation: "1" });
const evening = place(3, "Evening Video", { video_consultation: "1" });

type Props = Partial<ComponentProps<typeof DoctorListingItem>>;

/**
 * The screen takes a render function instead of a component so that it can close over the doctor
 * and props of this one case. The extra props are spread last, so a case can override the listing
 * defaults.
 */
function showCard(changes: Partial<DoctorRecord>, props?: Props) {
  const doctor = { worker: 7, doc_name: "Dr. Noor", city: "Lahore", book: 1, ...changes };
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Listing">
          {() => (
            <DoctorListingItem
              doctor={doctor}
              renderingOnListingPage
              shouldClick
              shouldRenderBookingButton
              {...props}
            />
          )}
        </Stack.Screen>
        <Stack.Screen name="Booking" component={Blank} />
        <Stack.Screen name="DoctorDetail" component={Blank} />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: StoreProvider },
  );
}

/**
 * getByText throws unless exactly one element matches, so each press also checks that its text is
 * on the screen, and only once.
 */
const press = (text: string) => fireEvent.press(screen.getByText(text));
/**
 * Spaces are taken out of the expected number, so "042 5550001" would be looked for as
 * "0425550001". The check is for containment, which leaves room for a URL scheme before the
 * number, and it is retried until the call has gone through.
 */
const dialled = (number: string) => waitFor(() => expect(phone.opened.join()).toContain(number.replaceAll(" ", "")));

// Set again before each test, so a permission changed in one cannot carry over into the next.
beforeEach(() => {
  phone.permissions.phone = "granted";
});

describe("booking", () => {
  const onlineNow = { onlineNowFilterSelected: true };
  const onHospital = { renderingOnHospitalDetail: true };

  // The columns are the case name, the bookable locations, extra props, the texts pressed in order
  // and the location that must be booked. The number of presses tells whether the picker is
  // expected: one press means booking at once, a second one chooses from the sheet. The last row
  // therefore ends with hospital_id "3" and fee "3000".
  it.each<[string, PracticeLocationRecord[], Props, string[], PracticeLocationRecord]>([
    ["the only location at once", [clinic], {}, ["Book Appointment"], clinic],
    ["one picked of several", [clinic, morning], {}, ["Book Appointment", "Morning Video"], morning],
    ["the first on a hospital's profile", [clinic, morning], onHospital, ["Book Appointment"], clinic],
    ["after asking, under Online Now", [clinic], onlineNow, ["Book Appointment", "Garden Clinic"], clinic],
    ["the only online practice at once", [clinic, evening], {}, ["Video Consultation"], evening],
    ["one picked of the online ones", [clinic, morning, evening], {}, ["Video Consultation", "Evening Video"], evening],
  ])("hands over %s", (_, bookable_hospitals, props, presses, booked) => {
    showCard({ bookable_hospitals }, props);
    presses.forEach(press);

    // The booking object carries ids as strings, so worker 7 is expected as "7". toMatchObject
    // leaves room for further fields.
    expect(navigation.getCurrentRoute()).toMatchObject({
      name: "Booking",
      params: {
        skipDoctorDetailScreen: true,
        source: "Doctor Listing",
        bookingObj: { doc_id: "7", hospital_id: String(booked.hospital_id), fee: booked.fee, hospital_city: "Lahore" },
      },
    });
    // Compared by reference, which works because the table holds the same constants. Clinic is the
    // only in-person location that these cases book.
    expect(store.getState().booking.booking_type).toBe(booked === clinic ? "OPD" : "VC");
  });

  // Online Now would open the picker even for a single location, so this shows that the check for
  // an empty list comes first.
  it("does nothing for a doctor without a location", () => {
    showCard({}, onlineNow);
    press("Book Appointment");

    expect(navigation.getCurrentRoute()?.name).toBe("Listing");
    expect(screen.queryByText("Pick the appointment location")).toBeNull();
  });

  it("books a location's row, and calls the helpline where the app cannot book", async () => {
    // With online booking off, the row leads to the helpline and the listing stays in front, so
    // the second row can still be pressed.
    const byPhone = place(4, "Hill Clinic", { allow_online_booking: "0" });
    showCard({ has_active_subscription: "1", bookable_hospitals: [byPhone, clinic] });

    press("Hill Clinic");
    await dialled(DEFAULT_HELIVA_NUMBER);
    press("Garden Clinic");

    // toEqual compares the params as a whole: a row press must not send skipDoctorDetailScreen,
    // which the booking buttons do send.
    expect(navigation.getCurrentRoute()?.params).toEqual({
      source: "Doctor Listing",
      bookingObj: expect.objectContaining({ hospital_id: "1" }),
    });
    // Two rows of the same doctor were pressed, and the array must match in length, so a repeated
    // doctor has to appear just once.
    expect(await getRecentSearches()).toMatchObject([{ id: 7, type: "doctor" }]);
  });
});

describe("calling", () => {
  // Seven lines are two more than the picker may offer, so the limit of five is really reached.
  const numbers = [1, 2, 3, 4, 5, 6, 7].map((line) => ({ name: `Line ${line}`, phone: `042 555000${line}` }));
  const callOnly = (numbers_to_dial?: typeof numbers) => ({ book: 0, call: 1, numbers_to_dial });
  const events = () => phone.analytics.map(({ name }) => name);

  it("rings the only number at once", async () => {
    showCard(callOnly(numbers.slice(0, 1)));
    press("Call Now");

    await dialled("0425550001");
    // No location is passed here, so logCardCall skips its second event and the full list holds
    // one name.
    expect(events()).toEqual(["TappedCallButton"]);
  });

  it("offers the first five of several numbers", async () => {
    showCard(callOnly(numbers), { location: { type: "city", name: "Lahore" } });
    press("Call Now");
    expect(screen.getAllByText(/^Line/)).toHaveLength(5);
    press("Line 3");

    await dialled("0425550003");
    expect(events()).toContain("Tapped to call");
  });

  it("rings the helpline when the doctor has no number", async () => {
    showCard(callOnly());
    press("Call Now");

    await dialled(DEFAULT_HELIVA_NUMBER);
  });
});
