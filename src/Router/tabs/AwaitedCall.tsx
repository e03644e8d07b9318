import { AppStorageKeys } from "@/state/AppStorageKeys";
import { getDataOrNull } from "@/state/KeyValueStorage";
import { useLoad } from "@foundation/loading/useLoad";
import { useScreenFocused } from "@foundation/screen/useScreenFocused";
import { loadSharedCode } from "@platform/sharedCode";

/** Mostly no call is awaited, and Home needs no code for it. */
async function loadIfAwaited() {
  if (!(await getDataOrNull(AppStorageKeys.AWAITED_CALL))) return undefined;
  await loadSharedCode();
  return import("@/screens/InstantCall/InstantConsultationSpeciality");
}

/** Leads a patient who comes to Home to the doctor who has accepted their instant call meanwhile. */
export function AwaitedCall() {
  const { data } = useLoad(loadIfAwaited, [], { enabled: useScreenFocused() });
  return data && <data.UnheardDoctor />;
}
