/*
 * Checks the parts of the booking card that depend on time or on flags sent as text. The fake
 * clock is set before each test, the booking's times are written relative to it, and advancing the
 * timers makes the card redraw. Expectations read the rendered text and the buttons' enabled
 * state.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";

import type { BookingDetailRecord } from "@/model/bookingRecord";
import { dayjs } from "@/services/dates/dayjs";
import { StoreProvider } from "@/state/StoreProvider";

import { BookingCard } from "./BookingCard";

const actions = {
  cancelling: false,
  viewProfile: jest.fn(),
  requestPrescription: jest.fn(),
  startConsultation: jest.fn(),
  pay: jest.fn(),
  reschedule: jest.fn(),
  cancel: jest.fn(),
  bookAnother: jest.fn(),
  upload: jest.fn(),
};

/**
 * Local time without an offset, counted from the fake clock: at 10:00:00, inSeconds(90) ends in
 * 10:01:30.
 */
const inSeconds = (seconds: number) => dayjs().add(seconds, "second").format("YYYY-MM-DD HH:mm:ss");
const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

/**
 * The defaults describe a video appointment, and the given fields override them.
 */
async function show(fields: Partial<BookingDetailRecord>) {
  render(<BookingCard detail={{ id: 1, booking_type: "APPOINTMENT", is_vc: true, ...fields }} actions={actions} />, {
    wrapper: StoreProvider,
  });
  // Lets promises started by the first render settle inside act, before anything is queried.
  await act(async () => {});
}

beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 7, 1, 10) }));
afterEach(() => jest.useRealTimers());

test("a consultation can be started from the opening of its window until its end", async () => {
  await show({ window_start: inSeconds(20), scheduled_time: inSeconds(60), window_end: inSeconds(200) });
  // The waits add up, so the card is read at 0, 30, 180 and 210 seconds. The window runs from 20
  // to 200, which makes the two middle readings true, the first of them before the scheduled time
  // at 60.
  const offered = [0, 30, 150, 30].map((seconds) => {
    wait(seconds);
    return screen.queryByText("Start Consultation") !== null;
  });
  expect(offered).toEqual([false, true, true, false]);
});

test("a cancelled consultation cannot be started", async () => {
  await show({ window_start: inSeconds(-20), window_end: inSeconds(200), is_canceled: "1" });
  expect(screen.queryByText("Start Consultation")).toBeNull();
});

test("the pay button counts down and turns off at the deadline", async () => {
  await show({
    is_paid: "0",
    payment_label: "Pay",
    payment_url: "https://pay.test",
    payment_expires_at: inSeconds(90),
  });
  expect(screen.getByText("01:30")).toBeTruthy();
  wait(89);
  expect(screen.getByText("00:01")).toBeTruthy();
  expect(screen.getByRole("button", { name: "Pay" })).toBeEnabled();
  wait(1);
  expect(screen.getByRole("button", { name: "Pay" })).toBeDisabled();
});

test('the text "0" sets no flag', async () => {
  await show({
    is_paid: "0",
    paid_amount: "Rs. 0",
    total: "Rs. 1,500",
    refund: "0",
    cancelable: "0",
    reschedulable: "1",
  });
  // The reschedule and cancel rows are inside the sheet, so it must be open before their presence
  // or absence means anything.
  fireEvent.press(screen.getByRole("button", { name: "More options" }));

  expect(screen.getByText("Rs. 1,500")).toBeTruthy();
  expect(screen.getByText("Reschedule Consultation")).toBeTruthy();
  expect(screen.queryByText(/Cancel|refunded/)).toBeNull();
});
