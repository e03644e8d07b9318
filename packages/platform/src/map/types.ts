import type { Ref } from "react";

import type { Coordinates } from "../position/types";

export interface Region extends Coordinates {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapHandle {
  moveTo(region: Region): void;
}

/** A map that fills its parent. */
export interface MapViewProps {
  ref?: Ref<MapHandle>;
  initialRegion: Region;
  /** It can be moved from now on. */
  onReady: () => void;
  /** A move has ended, the user's or `moveTo`'s. */
  onRest: (region: Region) => void;
}
