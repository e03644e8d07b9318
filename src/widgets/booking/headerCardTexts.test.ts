import { getFeeTexts } from "./headerCardTexts";

test.each([
  [{}, { fee_text: "Rs. 1,500", original_fee_text: "Rs. 2,000" }, "Rs. 2,000", "Rs. 1,500"],
  [{}, { fee_text: "", original_fee_text: "Rs. 2,000" }, "", "Rs. 2,000"],
  [{ fee: "FREE" }, { fee_text: "FREE", original_fee_text: "Rs. 2,000" }, "", "FREE"],
  [{ fee: "FREE", covered_by_fit_plan: true }, { fee_text: "Rs. 1,500" }, "", "FREE"],
  [{ fee: "1,500" }, undefined, "", ""],
])("a booking %j at %j strikes %j and asks %j", (booking, texts, struck, price) => {
  expect(getFeeTexts(booking, texts && { hospital_id: 1, ...texts })).toEqual({ struck, price });
});
