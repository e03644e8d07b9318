/*
 * Signs in by phone through Firebase: sending the code returns the `confirm` that checks it and
 * yields an ID token.
 */
import { getAuth, getIdToken, signInWithPhoneNumber, signOut } from "@react-native-firebase/auth";

import type { SendSignInCode } from "./types";

export const sendSignInCode: SendSignInCode = async (phoneNumber) => {
  const confirmation = await signInWithPhoneNumber(getAuth(), phoneNumber);
  return {
    async confirm(code) {
      await confirmation.confirm(code);
      const user = getAuth().currentUser;
      // `true` fetches a new token even if the cached one is still valid.
      return user ? getIdToken(user, true) : undefined;
    },
  };
};

/** Fails when nobody is signed in to the service. */
export const endPhoneSignIn = async () => signOut(getAuth());
