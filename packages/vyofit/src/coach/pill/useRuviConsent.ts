import { http } from "../../shared-core/api/clients";
import { API_ENDPOINTS } from "../../shared-core/api/endpoints";
import { accepted } from "../../shared-core/api/replies";

/** Tells whether the consent was recorded, and never fails. */
async function submitConsent() {
  try {
    accepted(await http.post(API_ENDPOINTS.RUVI_CONSENT, {}));
    return true;
  } catch {
    return false;
  }
}

export const useRuviConsent = () => ({ submitConsent });
