import { useRef } from "react";

import { fetchBookings } from "@/api/appointments";
import { useToken } from "@/state/hooks";
import { usePagedList } from "@foundation/loading/usePagedList";
import { useRefocus } from "@foundation/screen/useRefocus";

import { dedupeById, recordToAppointment } from "./listItem";
import { typeFromChip, upcomingFlagFromTab, type Tab } from "./selection";

export function useBookings(tab: Tab, chipId: string) {
  const token = useToken();

  const bookings = usePagedList(
    async (page) => {
      const query = { token, page, type: typeFromChip(chipId), upcoming: upcomingFlagFromTab(tab) } as const;
      const { records, pagination } = (await fetchBookings(query)).data ?? {};
      return {
        items: dedupeById(records?.map(recordToAppointment) ?? []),
        hasMore: Number(pagination?.current_page) < Number(pagination?.last_page),
      };
    },
    [tab.key, chipId],
    { keyOf: ({ key }) => key },
  );

  useRefocus(bookings.items.length > 0 ? bookings.revalidate : bookings.reload);

  const guard = usePageGuard(bookings.loadMore);
  // "Try again" under the list is a wish of its own, and needs no scroll.
  const loadMore = bookings.moreError === undefined ? guard.loadMore : bookings.loadMore;
  return { list: { ...bookings, loadMore }, onScroll: guard.onScroll };
}

/** Holds a further page back until the user has scrolled since the last one was asked for. */
function usePageGuard(loadPage: () => void) {
  const seen = useRef({ scroll: false, end: false });

  function note(event: "scroll" | "end") {
    seen.current[event] = true;
    if (!seen.current.scroll || !seen.current.end) return;
    seen.current = { scroll: false, end: false };
    loadPage();
  }

  return { loadMore: () => note("end"), onScroll: () => note("scroll") };
}
