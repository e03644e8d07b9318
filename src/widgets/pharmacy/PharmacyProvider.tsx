import { type PropsWithChildren, createContext, useState } from "react";

import type { ServerId } from "@/model/flags";
import { isSameCity } from "@/model/location";
import { useSelectedLocation, useUser } from "@/state/hooks";
import type { PickedFile } from "@platform/pickers/types";
import type { Coordinates } from "@platform/position/types";

/** The order that is being entered. It outlives its screens, but not its user, and follows the chosen city. */
export interface PharmacyOrderPayload {
  files: PickedFile[];
  patient_name: string;
  phone: string;
  city?: { id?: ServerId; name: string };
  address: string;
  note: string;
  region: Coordinates;
}

/** The region of an address that was not picked on the map. */
export const NOWHERE: Coordinates = { latitude: 0, longitude: 0 };

/** An address belongs to its city, and goes with it. */
export const NO_PLACE = { city: undefined, address: "", region: NOWHERE };

export const EMPTY_STATE: PharmacyOrderPayload = { files: [], patient_name: "", phone: "", note: "", ...NO_PLACE };

export type UpdateData = (changes: Partial<PharmacyOrderPayload>) => void;

export const OrderDetailContext = createContext<{ payload: PharmacyOrderPayload; updateData: UpdateData }>({
  payload: EMPTY_STATE,
  updateData: () => undefined,
});

export function PharmacyProvider({ children }: PropsWithChildren) {
  const user = String(useUser().ID);
  const location = useSelectedLocation();
  const [order, setOrder] = useState({ user, location, payload: EMPTY_STATE });
  if (order.user !== user) setOrder({ user, location, payload: EMPTY_STATE });
  else if (order.location !== location)
    setOrder({
      user,
      location,
      payload: isSameCity(order.location, location) ? order.payload : { ...order.payload, ...NO_PLACE },
    });

  const updateData: UpdateData = (changes) =>
    setOrder((current) =>
      current.user === user ? { ...current, payload: { ...current.payload, ...changes } } : current,
    );

  return <OrderDetailContext value={{ payload: order.payload, updateData }}>{children}</OrderDetailContext>;
}
