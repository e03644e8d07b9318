import { runInThisContext } from "node:vm";

/** Jest hands tests a copy of the environment, and only the real one moves the clock's zone. */
const realEnvironment: NodeJS.ProcessEnv = runInThisContext("process.env");

/** Puts the device in a zone for the tests of the enclosing `describe`. */
export function inTimeZone(zone: string) {
  const before = realEnvironment.TZ;
  beforeAll(() => {
    realEnvironment.TZ = zone;
  });
  afterAll(() => {
    if (before === undefined) delete realEnvironment.TZ;
    else realEnvironment.TZ = before;
  });
}
