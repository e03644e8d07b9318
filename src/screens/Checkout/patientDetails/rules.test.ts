import type { CreateAppointmentResponse } from "@/model/booking";
import { INVALID_PHONE_FORMAT_MESSAGE, PHONE_ERROR } from "@/services/texts/messages";

import { isAcceptable, readTypedPhone, storedPhoneOf } from "./newMemberPhone";
import { amountDueText, isCashPaymentAllowed, nextStepAfter, type Booking, type NextStep } from "./paymentRules";

const BOOKING: Booking = { fee: "2,000", app_payable_fee: "1,500", prepayment_allowed: "1", prepayment_required: "0" };
const CONSUMED = { opd_balance: 500, opd_balance_status: { value: "CONSUMED" } };

test.each<[Booking, number, string, string]>([
  [{}, 0, "Rs. 2,000", "Rs. 2,000"],
  [{ discount_available: 1 }, 300, "Rs. 2,000", "Rs. 1,200"],
  [{}, 5000, "Rs. 2,000", "Rs. 0"],
  [{ fee: "FREE" }, 300, "FREE", "FREE"],
  [{ covered_by_insurance: true }, 300, "Free", "Free"],
  [{ covered_by_insurance: true, insurance_limit_reached: true }, 0, "Rs. 2,000", "Rs. 2,000"],
  [{ covered_by_fit_plan: true }, 300, "Free", "Free"],
  [{ cashless: true }, 0, "Cashless", "Cashless"],
  [{ cashless: true, video_consultation: "1" }, 0, "FREE", "FREE"],
  [CONSUMED, 0, "Rs. 2,000", "Rs. 2,000"],
  [{ video_consultation: "1", ...CONSUMED }, 0, "Rs. 2,000", "Rs. 2,000"],
  [{ covered_by_insurance: true, ...CONSUMED }, 0, "Free", "Free"],
  [{ cashless: true, video_consultation: "1", ...CONSUMED }, 0, "Rs. 1,500", "Rs. 1,500"],
  [{ cashless: true, ...CONSUMED }, 0, "Rs. 1,500", "Rs. 1,500"],
])("%j with %d in the wallet costs %s in cash and %s online", (facts, walletAmount, cash, online) => {
  const terms = { booking: { ...BOOKING, ...facts }, insured: true, walletAmount, walletSwitch: true };
  expect([amountDueText("cash", terms), amountDueText("online", terms)]).toEqual([cash, online]);
});

test.each<[Booking, boolean]>([
  [{}, true],
  [{ prepayment_required: "1" }, false],
  [{ cashless: true }, false],
  [{ cashless: true, ...CONSUMED }, true],
])("cash is offered for %j: %s", (facts, offered) => {
  expect(isCashPaymentAllowed({ ...BOOKING, ...facts })).toBe(offered);
});

test.each<[Booking, CreateAppointmentResponse, NextStep]>([
  [{ covered_by_fit_plan: true }, { move_to_payment: true }, "successWithSource"],
  [{ covered_by_insurance: true, insurance_limit_reached: false }, { move_to_payment: true }, "payment"],
  [{ covered_by_insurance: true, insurance_limit_reached: false }, {}, "successWithSource"],
  [{ covered_by_insurance: true, insurance_limit_reached: true }, {}, "payment"],
  [{}, { covered_by_campaign: true }, "success"],
  [{ discount_available: 1 }, {}, "discountedPayment"],
  [{ discount_available: 1, app_payable_fee: "0" }, {}, "success"],
  [{ prepayment_allowed: "0" }, {}, "success"],
  [{}, {}, "payment"],
])("%j answered by %j leads to %s", (facts, reply, step) => {
  expect(nextStepAfter(reply, { ...BOOKING, ...facts }, true)).toBe(step);
});

test.each([
  ["345", "Telenor", undefined],
  ["0300", "Jazz", undefined],
  ["355", undefined, undefined],
  ["365", undefined, PHONE_ERROR],
  ["245", undefined, INVALID_PHONE_FORMAT_MESSAGE],
])("a number that starts %s", (number, network, error) => {
  const typed = readTypedPhone({ callingCode: "+92", number });
  expect([typed.provider?.value, typed.error]).toEqual([network, error]);
});

test.each([
  ["+92", "3451234567", "03451234567"],
  ["+92", "03451234567", "03451234567"],
  ["+44", "7911123456", "7911123456"],
  ["+92", "345 1234567", false],
])("%s %s is stored as %s", (callingCode, number, stored) => {
  expect(isAcceptable({ callingCode, number }) && storedPhoneOf({ callingCode, number })).toBe(stored);
});
