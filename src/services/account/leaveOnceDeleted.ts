import { getUpdatedUser } from "@/api/account";
import { isSessionOver, mayHaveArrived } from "@/api/core/failures";
import type { Token } from "@/api/core/headers";
import type { UserRecord } from "@/model/user";
import { isSignedIn } from "@/state/store";

import { signOutUser } from "./signOutUser";

const isSignedOut = (token: Token) => getUpdatedUser(token).then(() => false, isSessionOver);

/** Signs the user out once their account's deletion is accepted, from a screen that needs a user and so is left first. */
export async function leaveOnceDeleted(user: UserRecord, deletion: Promise<unknown>, leave: () => void) {
  await deletion.catch(async (failure: unknown) => {
    // The server ends the session of a deleted account. If the reply was lost, that tells of the deletion.
    if (!mayHaveArrived(failure) || !(await isSignedOut(user.token))) throw failure;
  });
  // By now, somebody else may be signed in.
  if (!isSignedIn(user)) return;
  leave();
  await signOutUser();
}
