import type { CreateConnection } from "./types";

/** The health-data service's native SDK is not linked, so a real build has no connection and reads no health store. */
export const createConnectionAPIv3: CreateConnection = async () => {
  throw new Error("This build has no health-data SDK.");
};
