import { http } from "../shared-core/api/clients";
import { API_ENDPOINTS } from "../shared-core/api/endpoints";
import { dataOf } from "../shared-core/api/replies";
import type { FitUser } from "../shared-core/auth/model";
import { formatDateForApi } from "../shared-core/format/dates";
import { leadingNumber } from "../shared-core/format/numbers";
import type { FitHomeSummary } from "./model";

export const fetchHealthSummary = async (date: Date) =>
  dataOf(await http.get<FitHomeSummary>(API_ENDPOINTS.HEALTH_SUMMARY, { params: { date: formatDateForApi(date) } }));

/** The user's weight, if the server knows it. The lose-weight planner starts from it. */
export function weightIn({ userProfile }: FitHomeSummary): Pick<FitUser, "weight" | "weightUnit"> {
  const weight = leadingNumber(userProfile?.weight);
  return weight > 0 ? { weight, weightUnit: userProfile?.display_weight_unit ?? "kg" } : {};
}
