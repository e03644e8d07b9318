import { confirmFee } from "./confirmFee";

test("a fee that the server leaves out stands in no payment's way", async () => {
  const show = jest.fn();
  await confirmFee({ shown: "1,800", lookUp: async () => ({ fee: "" }), feeOf: ({ fee }) => fee, show });
  expect(show).not.toHaveBeenCalled();
});
