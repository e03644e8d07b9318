import * as Auth from "@react-native-firebase/auth";

import type { SendSignInCode } from "./types";

/** A number abroad is sent as "+971 50 123 4567", and the service gives it back without the blanks. */
const isSameNumber = (one: string | null | undefined, other: string) =>
  one?.replace(/\D/g, "") === other.replace(/\D/g, "");

/** `signInWithPhoneNumber` sends no second code to a number that has just had one. */
async function resend(phoneNumber: string) {
  const verificationId = await new Promise<string>((resolve, reject) => {
    Auth.verifyPhoneNumber(Auth.getAuth(), phoneNumber, true).on("state_changed", (snapshot) =>
      snapshot.error ? reject(snapshot.error) : resolve(snapshot.verificationId),
    );
  });
  return {
    confirm: (code: string) =>
      Auth.signInWithCredential(Auth.getAuth(), Auth.PhoneAuthProvider.credential(verificationId, code)),
  };
}

export const sendSignInCode: SendSignInCode = async (phoneNumber, { forceResend = false } = {}) => {
  // Whoever is signed in from here on has proved this number just now.
  if (Auth.getAuth().currentUser) await Auth.signOut(Auth.getAuth());
  const confirmation = await (forceResend
    ? resend(phoneNumber)
    : Auth.signInWithPhoneNumber(Auth.getAuth(), phoneNumber));
  return {
    async confirm(code) {
      await confirmation.confirm(code).catch((failure: unknown) => {
        // The service may have read the SMS by itself, which signs the user in and uses the code up.
        if (!isSameNumber(Auth.getAuth().currentUser?.phoneNumber, phoneNumber)) throw failure;
      });
      const user = Auth.getAuth().currentUser;
      return user ? Auth.getIdToken(user, true) : undefined;
    },
  };
};

/** Fails when nobody is signed in to the service. */
export const endPhoneSignIn = async () => Auth.signOut(Auth.getAuth());
