/**
 * Checks that `confirm` forgives a rejected code only when the signed-in user has the number that
 * the code was sent to. The mocked service rejects every code and has one user signed in
 * throughout.
 */
const mockService = { currentUser: { phoneNumber: "+447400123456" } };
jest.mock("@react-native-firebase/auth", () => ({
  getAuth: () => mockService,
  signOut: async () => undefined,
  signInWithPhoneNumber: async () => ({ confirm: () => Promise.reject(new Error("The code has been used.")) }),
  getIdToken: async () => "id-token",
}));

const { sendSignInCode } = jest.requireActual<typeof import("./index")>("./index");

test("a code that the service has read by itself counts, but only for the number that it was sent to", async () => {
  const numbers = ["+44 7400 123456", "+44 7400 654321"];
  // Both codes are rejected, but the first number equals the signed-in user's once blanks and "+"
  // are stripped.
  const [own, others] = await Promise.all(numbers.map((number) => sendSignInCode(number)));
  await expect(own?.confirm("123456")).resolves.toBe("id-token");
  await expect(others?.confirm("123456")).rejects.toThrow("The code has been used.");
});
