import { getUpdatedUser } from "@/api/account";
import { isSessionOver, mayHaveArrived } from "@/api/core/failures";
import type { Token } from "@/api/core/headers";

const isSignedOut = (token: Token) => getUpdatedUser(token).then(() => false, isSessionOver);

/** With a deletion, the server ends the account's session. So it can tell of one whose reply was lost. */
export const awaitDeletion = (request: Promise<unknown>, token: Token) =>
  request.catch(async (failure: unknown) => {
    if (!mayHaveArrived(failure) || !(await isSignedOut(token))) throw failure;
  });
