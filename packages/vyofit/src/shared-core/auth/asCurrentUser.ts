import { watchUser } from "./useAuthStore";

/** Wraps the steps of a chain of requests. Once the user has changed it fails, so the rest is not sent in another's name. */
export function asCurrentUser() {
  const isSameUser = watchUser();

  return async <Result>(request: Promise<Result>) => {
    const result = await request;
    if (!isSameUser()) throw new Error("The user has changed.");
    return result;
  };
}
