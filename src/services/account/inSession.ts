import { Refusal, isSessionOver } from "@/api/core/failures";
import type { Token } from "@/api/core/headers";
import type { UserRecord } from "@/model/user";
import { currentUser, isSignedIn } from "@/state/store";

/** Sends for a user who may have to sign in again meanwhile, as an upload can outlast its session. Fails once they have left. */
export async function inSession<Result>(user: UserRecord, request: (token: Token) => Promise<Result>): Promise<Result> {
  // A refusal tells the caller that nothing can have arrived.
  if (!isSignedIn(user)) throw new Refusal({});
  const { token } = currentUser();
  try {
    return await request(token);
  } catch (failure) {
    if (!isSessionOver(failure) || token === currentUser().token) throw failure;
    return inSession(user, request);
  }
}
