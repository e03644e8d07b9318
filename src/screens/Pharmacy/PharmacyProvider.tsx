/*
 * Keeps the order in React state and hands it to the components below through a context, along
 * with a function that merges partial changes into it. The order is stored together with its user,
 * and a change of user starts an empty one.
 */
import { type PropsWithChildren, createContext, useState } from "react";

import type { ServerId } from "@/model/flags";
import { useIdentity } from "@foundation/loading/identity";
import type { PickedFile } from "@platform/pickers/types";
import type { Coordinates } from "@platform/position/types";

/** The order that is being entered. It outlives its screens, but neither the app nor its user. */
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

export const EMPTY_STATE: PharmacyOrderPayload = {
  files: [],
  patient_name: "",
  phone: "",
  city: undefined,
  address: "",
  note: "",
  region: NOWHERE,
};

export type UpdateData = (changes: Partial<PharmacyOrderPayload>) => void;

export const OrderDetailContext = createContext<{ payload: PharmacyOrderPayload; updateData: UpdateData }>({
  payload: EMPTY_STATE,
  updateData: () => undefined,
});

export function PharmacyProvider({ children }: PropsWithChildren) {
  const user = useIdentity();
  const [order, setOrder] = useState({ user, payload: EMPTY_STATE });
  // Setting state during render makes React render again before the children, so a new user does
  // not see the former one's order.
  if (order.user !== user) setOrder({ user, payload: EMPTY_STATE });

  // A call kept from an earlier user's render finds another user in the state and changes nothing.
  // The merge is shallow: a new files array replaces the old one.
  const updateData: UpdateData = (changes) =>
    setOrder((current) => (current.user === user ? { user, payload: { ...current.payload, ...changes } } : current));

  return <OrderDetailContext value={{ payload: order.payload, updateData }}>{children}</OrderDetailContext>;
}
