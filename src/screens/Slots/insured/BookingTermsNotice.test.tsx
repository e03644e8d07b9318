/*
 * Renders the notice for six bookings and compares its heading and starred points, in order, with
 * the expected texts.
 */
import { render, screen } from "@testing-library/react-native";

import { BookingTermsNotice } from "./BookingTermsNotice";

const discount = { discount_available: 1, covered_by_insurance: false, fee: "2,000" };
const VIDEO = "Important info about your video consultation";
const DISCOUNT = "Discount information";

test.each([
  [{ ...discount, video_consultation: "1", terms_conditions: ["a", "b"] }, [VIDEO, "* a", "* b"]],
  [{ video_consultation: "1" }, [VIDEO]],
  [{ ...discount, terms_conditions: "a\r\nb\nc" }, [DISCOUNT, "* a", "* b", "* c"]],
  [{ ...discount, terms_conditions: ["a"] }, [DISCOUNT]],
  [{ ...discount, covered_by_insurance: undefined }, []],
  [{ ...discount, fee: "FREE" }, []],
])("%j has the notes %j", (booking, notes) => {
  render(<BookingTermsNotice bookingObj={booking} />);
  // The pattern finds "info" in both headings and points of a single character, so the closing "*
  // Other" line is left out of the comparison.
  expect(screen.queryAllByText(/info|^\* \w$/).map(({ props }) => props.children)).toEqual(notes);
});
