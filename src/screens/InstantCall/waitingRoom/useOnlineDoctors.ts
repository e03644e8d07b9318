/*
 * Loads the doctors for instant calls and asks for them again every 30 seconds. One flag, true
 * while the screen is in focus and the caller is idle, gates both the load and the timer. The
 * effect sets the timer up anew when that flag or the revalidate function changes.
 */
import { useEffect } from "react";

import { failureBody, failureStatus, failureText } from "@/api/core/failures";
import { getInstantDoctorsList } from "@/api/instantCall";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { useToken } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";
import { useScreenFocused } from "@foundation/screen/useScreenFocused";
import { isConnected } from "@platform/reachability";

const REFRESH_EVERY_MS = 30_000;

/** Who is online, kept fresh while the waiting room is idle and in view. */
export function useOnlineDoctors(isIdle: boolean) {
  const token = useToken();
  const enabled = useScreenFocused() && isIdle;
  const doctors = useLoad(async () => (await getInstantDoctorsList(token)).data, [], {
    enabled,
    keepPrevious: true,
    // The toast needs both a status and a body in the failure; one that lacks either raises no
    // toast here.
    onError(failure) {
      if (failureStatus(failure) && failureBody(failure)) HVBaseComponent.renderErrorToast(failureText(failure));
    },
  });

  const { revalidate } = doctors;
  useEffect(() => {
    // Without a connection, each request would raise an alert.
    const refresh = async () => (await isConnected()) && revalidate();
    // While disabled there is no timer, and the cleanup may still run, since clearInterval ignores
    // undefined.
    const timer = enabled ? setInterval(refresh, REFRESH_EVERY_MS) : undefined;
    return () => clearInterval(timer);
  }, [enabled, revalidate]);

  return doctors;
}

export type OnlineDoctors = ReturnType<typeof useOnlineDoctors>;
