/*
 * Loads the user's appointments for the older list and hands back the loader's state, whose data
 * is one flat array of rows. The reply's two groups come from a single request, and a flag on each
 * row tells them apart. Failures go to showFailure, and a return to the screen calls the loader's
 * revalidate.
 */
import { fetchUserAppointments } from "@/api/appointments";
import { failureText, isOffline } from "@/api/core/failures";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { LegacyAppointmentRecord } from "@/model/appointment";
import { GoBack, type ScreenContext } from "@/navigation/NavigationHelpers";
import { useUser } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";
import { useOnReturn } from "@foundation/screen/useOnReturn";

export type LegacyRow = { appointment: LegacyAppointmentRecord; isUpcoming: boolean };

/** Upcoming appointments, soonest first, and then the past ones. */
export function useLegacyAppointments(screen: ScreenContext) {
  const { ID, token } = useUser();

  async function performRequest(): Promise<LegacyRow[]> {
    const reply = await fetchUserAppointments(ID, token);
    // Sorting a copy leaves the reply's own array as it came. The past group is not sorted and
    // keeps the reply's order.
    const upcoming = [...(reply["recent-appointments"] ?? [])].sort((a, b) => a.start.localeCompare(b.start));
    return [
      ...upcoming.map((appointment) => ({ appointment, isUpcoming: true })),
      ...(reply["old-appointments"] ?? []).map((appointment) => ({ appointment, isUpcoming: false })),
    ];
  }

  /** What is on show stays, also when it cannot be brought up to date. */
  function showFailure(failure: unknown) {
    // `rows` is assigned further down, so this must not run before useLoad has returned.
    if (isOffline(failure) && !rows.data) GoBack(screen);
    else HVBaseComponent.renderErrorToast(failureText(failure));
  }

  const rows = useLoad(performRequest, [], { onError: showFailure });
  useOnReturn(rows.revalidate);

  return rows;
}
