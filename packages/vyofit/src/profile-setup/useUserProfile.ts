/*
 * Prefills the wizard's name and gender from the signed-in user if a gender is known there, and
 * otherwise from the server. What it learns goes to the auth store too, so that a later opening
 * can do without the request.
 */
import { useState } from "react";

import { useLoad } from "@foundation/loading/useLoad";

import { http } from "../shared-core/api/clients";
import { API_ENDPOINTS } from "../shared-core/api/endpoints";
import { dataOf } from "../shared-core/api/replies";
import { cleanDisplayName } from "../shared-core/auth/model";
import { useAuthStore } from "../shared-core/auth/useAuthStore";
import type { Gender } from "./model";
import { useProfileSetupStore } from "./useProfileSetupStore";

const GENDERS: Partial<Record<string, Gender>> = { MALE: "Male", FEMALE: "Female" };

async function readAccount() {
  const { user } = useAuthStore.getState();
  if (user?.gender) return user;
  const { name, gender } = dataOf(await http.get<{ name?: string; gender?: string }>(API_ENDPOINTS.USER_DETAILS));
  return { name: cleanDisplayName(name), gender };
}

/** Fills the wizard's name and gender from the account, unless the user has been quicker. A failure changes nothing. */
export function useUserProfile(enabled = true) {
  // React calls `getState` once, on the first render. This snapshot is what `prefill` compares
  // with to notice an edit made during the load.
  const [atOpening] = useState(useProfileSetupStore.getState);

  function prefill({ name, gender }: { name: string; gender?: string }) {
    // An empty name or a missing gender is left out, so that it does not overwrite a stored one.
    useAuthStore.getState().setUser({ ...(name && { name }), ...(gender && { gender }) });
    const now = useProfileSetupStore.getState();
    // Case does not matter: "male" and "MALE" both give "Male". A missing or unlisted value gives
    // undefined, and the wizard's gender stays as it is.
    const known = GENDERS[gender?.toUpperCase() ?? ""];
    if (name && now.name === atOpening.name) now.setName(name);
    if (known && now.gender === atOpening.gender) now.setGender(known);
  }

  useLoad(readAccount, [], { enabled, onSuccess: prefill });
}
