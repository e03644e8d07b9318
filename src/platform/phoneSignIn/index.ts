import { getAuth, getIdToken, signInWithPhoneNumber } from "@react-native-firebase/auth";

import type { SendSignInCode } from "./types";

export const sendSignInCode: SendSignInCode = async (phoneNumber) => {
  const confirmation = await signInWithPhoneNumber(getAuth(), phoneNumber);
  return {
    async confirm(code) {
      await confirmation.confirm(code);
      const user = getAuth().currentUser;
      return user ? getIdToken(user, true) : undefined;
    },
  };
};
