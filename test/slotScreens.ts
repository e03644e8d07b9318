/*
 * Helpers that drive the slot screens as a patient would and read back what they show or request.
 * They find controls by label, role and text, so a screen must be rendered first, and the slot
 * requests and seeded appointments come from the shared sandbox.
 */
import { act, fireEvent, screen, waitFor, within } from "@testing-library/react-native";

import { windowWidth } from "@/components/tokens/windowMetrics";
import { dayjs } from "@/services/dates/dayjs";
import type { Doctor } from "@sandbox/directory/types";

import { sandbox } from "./sandbox";

// Steps that work on both slot screens.

export const idsOf = (doctor: Doctor, practice = 0) => ({
  docId: String(doctor.id),
  hospital_id: String(doctor.practices[practice]?.hospitalId),
});

/** Another patient books this time. */
export function takeSlot(doctor: Doctor, day: string, time: string) {
  const [seeded] = sandbox.world.appointments;
  if (!seeded) throw new Error("There is no appointment to copy.");
  // These fields are spread after the seeded ones and so replace them. The time carries no offset,
  // so it is read in the device's zone.
  const taken = { id: 1, accountId: 0, doctorId: doctor.id, start: Date.parse(`${day}T${time}`) };
  sandbox.world.appointments.push({ ...seeded, ...taken, state: "confirmed" });
}

function at<Item>(items: Item[], position: number) {
  const item = items[position];
  if (!item) throw new Error(`There is nothing at position ${position}.`);
  return item;
}

/** The slot requests so far, each as its query. */
export const slotQueries = () =>
  sandbox.requestsTo("time_slots").map(({ url }) => Object.fromEntries(new URLSearchParams(url.split("?")[1])));

const dayChips = () => within(screen.getByLabelText("Days")).getAllByRole("tab");

/**
 * Gives -1 when no day is selected.
 */
export const selectedDayPosition = () => dayChips().findIndex((chip) => chip.props.accessibilityState.selected);

export const daysShown = () => screen.findByLabelText("Days");

export const pressDay = (position: number) => fireEvent.press(at(dayChips(), position));

const SLOT = /^\d+:\d\d [ap]m$/i;

export const slotsShown = () => screen.findAllByText(SLOT);

export function swipeToDay(position: number) {
  // Each day fills one window width, so position 2 at a width of 400 scrolls to 800.
  const contentOffset = { x: position * windowWidth };
  const chip = at(screen.getAllByText(SLOT), 0);
  fireEvent(chip, "scrollBeginDrag");
  fireEvent(chip, "momentumScrollEnd", { nativeEvent: { contentOffset } });
}

export const loadingEnded = () => waitFor(() => expect(screen.queryByRole("progressbar")).toBeNull());

/** Presses a slot of the day in view, and gives its time as "HH:mm". */
export async function pressSlot(position: number) {
  const chip = at(await slotsShown(), position);
  const shown = String(chip.props.children);
  // The async act lets promises started by the press settle before loading is checked.
  await act(async () => fireEvent.press(chip));
  await loadingEnded();
  // The text is brought to the form the pattern expects: "02:05 pm" becomes "2:05 PM" and then
  // "14:05".
  return dayjs(shown.toUpperCase().replace(/^0/, ""), "h:mm A").format("HH:mm");
}
