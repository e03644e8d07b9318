import { useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";

import { fetchBookings } from "@/api/appointments";
import { useToken } from "@/state/hooks";
import { usePagedList } from "@foundation/loading/usePagedList";
import { useOnReturn } from "@foundation/screen/useOnReturn";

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

  const { startOver, onEnd, ...scrollEvents } = usePageGuard(bookings.loadMore);
  useOnReturn((inView) => {
    startOver();
    if (bookings.items.length > 0) bookings.revalidate(inView);
    else bookings.reload();
  });

  // "Try again" under the list is a wish of its own, and needs no scroll.
  const loadMore = bookings.moreError === undefined ? onEnd : bookings.loadMore;
  return { list: { ...bookings, loadMore }, ...scrollEvents };
}

const NOTHING_SEEN = { scroll: false, end: false };

/** Holds a further page back until the user has scrolled since the last one was asked for. */
function usePageGuard(loadPage: () => void) {
  const seen = useRef(NOTHING_SEEN);
  const offset = useRef(0);

  function note(event: "scroll" | "end") {
    seen.current = { ...seen.current, [event]: true };
    if (!seen.current.scroll || !seen.current.end) return;
    seen.current = NOTHING_SEEN;
    loadPage();
  }

  return {
    startOver: () => void (seen.current = NOTHING_SEEN),
    onEnd: () => note("end"),
    onScrollBeginDrag: () => note("scroll"),
    /** A mouse wheel scrolls without a drag. Only the way down counts, as a list that has grown shorter moves up by itself. */
    onScroll({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) {
      if (contentOffset.y > offset.current) note("scroll");
      offset.current = contentOffset.y;
    },
  };
}
