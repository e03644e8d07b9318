/*
 * Keeps the screen on while mounted, and draws nothing itself.
 */
import { useKeepAwake } from "expo-keep-awake";

export function KeepAwake() {
  useKeepAwake(undefined, { suppressDeactivateWarnings: true });
  return null;
}
