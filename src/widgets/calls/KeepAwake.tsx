import { useKeepAwake } from "expo-keep-awake";

/** Keeps the screen on while it is mounted. */
export function KeepAwake() {
  useKeepAwake(undefined, { suppressDeactivateWarnings: true });
  return null;
}
