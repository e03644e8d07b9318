import { useEffect, useState } from "react";

import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { placeHomeTiles } from "@/state/slices/user";

/** Keeps where the tiles stand, so that at the next start they need not wait for what comes above them. */
export function useTilesPlace({ settled, instantDoctor }: { settled: boolean; instantDoctor: boolean }) {
  const dispatch = useAppDispatch();
  const lastPlace = useAppSelector((state) => state.user.homeTiles);
  const [top, setTop] = useState<number>();

  useEffect(() => {
    if (settled && top !== undefined) dispatch(placeHomeTiles({ top, instantDoctor }));
  }, [dispatch, settled, top, instantDoctor]);

  return { lastPlace, onPlaced: setTop };
}
