import { useEffect } from "react";

import { AppStorageKeys } from "@/state/AppStorageKeys";
import { getDataOrNull } from "@/state/KeyValueStorage";
import { useRequestGuard } from "@foundation/loading/useRequestGuard";
import { useOutdated } from "@foundation/screen/useOutdated";
import { useScreenFocused } from "@foundation/screen/useScreenFocused";
import { loadSharedCode } from "@platform/sharedCode";

/** Mostly no call is awaited, and Home needs no code for it. */
async function findUnheardDoctor() {
  const call = await getDataOrNull(AppStorageKeys.AWAITED_CALL);
  if (!call || call.isOver) return undefined;
  await loadSharedCode();
  const waitingRoom = await import("@/screens/InstantCall/InstantConsultationSpeciality");
  return waitingRoom.findUnheardDoctor();
}

async function look(guard: ReturnType<typeof useRequestGuard>) {
  const outcome = await guard.run(findUnheardDoctor);
  if (outcome?.ok) await outcome.value?.();
}

/** Leads a patient who comes to Home to the doctor who has accepted their instant call meanwhile. */
export function AwaitedCall() {
  const isInView = useScreenFocused();
  const guard = useRequestGuard();
  useEffect(() => {
    if (isInView) void look(guard);
    return guard.cancel;
  }, [isInView, guard]);
  useOutdated(() => void look(guard));
  return null;
}
