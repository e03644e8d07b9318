import { type PropsWithChildren, createContext, useState } from "react";

import type { ServerId } from "@/model/flags";
import { isSameCity } from "@/model/location";
import { useSelectedLocation, useUser } from "@/state/hooks";
import type { PickedFile } from "@platform/pickers/types";
import type { Coordinates } from "@platform/position/types";

export interface PharmacyOrderPayload {
  files: PickedFile[];
  patient_name: string;
  phone: string;
  city?: { id?: ServerId; name: string };
  address: string;
  note: string;
  region: Coordinates;
}

/**
 * What is entered for an order. It outlives its screens, but not its user, and follows the chosen city. The name and the number
 * are missing until they are typed: a prescription and a cart may be for different patients.
 */
type EnteredOrder = Omit<PharmacyOrderPayload, "patient_name" | "phone"> &
  Record<"patient_name" | "phone", string | undefined> & {
    /** What the map called the region. */
    regionAddress: string;
  };

/** The region of an address that was not picked on the map. */
export const NOWHERE: Coordinates = { latitude: 0, longitude: 0 };

/** An address belongs to its city, and goes with it. */
export const NO_PLACE = { city: undefined, address: "", region: NOWHERE, regionAddress: "" };

const EMPTY_STATE: EnteredOrder = {
  files: [],
  patient_name: undefined,
  phone: undefined,
  note: "",
  ...NO_PLACE,
};

const wordsOf = (address: string) => address.match(/[^\s,./-]+/g) ?? [];

/** The region belongs to the address that the map gave. A house or a flat may be added to that, anywhere. */
export function regionOf({ address, region, regionAddress }: EnteredOrder) {
  const missing = wordsOf(regionAddress);
  for (const word of wordsOf(address)) if (word === missing[0]) missing.shift();
  return missing.length === 0 ? region : NOWHERE;
}

export type UpdateData = (changes: Partial<EnteredOrder>) => void;

interface OrderDetails {
  payload: EnteredOrder;
  updateData: UpdateData;
  /** Forgets `payload`, which has been ordered, and keeps what has been entered since. */
  clearOrdered: () => void;
}

export const OrderDetailContext = createContext<OrderDetails>({
  payload: EMPTY_STATE,
  updateData: () => undefined,
  clearOrdered: () => undefined,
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

  const clearOrdered = () =>
    setOrder((current) => {
      const { payload } = current;
      // A form that was opened meanwhile still lists the files of this order.
      const files = payload.files === order.payload.files ? [] : payload.files;
      return { ...current, payload: payload === order.payload ? EMPTY_STATE : { ...payload, files } };
    });

  return (
    <OrderDetailContext value={{ payload: order.payload, updateData, clearOrdered }}>{children}</OrderDetailContext>
  );
}
