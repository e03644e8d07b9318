/*
 * Fetches the dashboard's summary for one day, sent as a formatted date; a failed request rejects
 * and is left to the caller.
 */
import { http } from "../shared-core/api/clients";
import { API_ENDPOINTS } from "../shared-core/api/endpoints";
import { dataOf } from "../shared-core/api/replies";
import { formatDateForApi } from "../shared-core/format/dates";
import type { FitHomeSummary } from "./model";

export const fetchHealthSummary = async (date: Date) =>
  dataOf(await http.get<FitHomeSummary>(API_ENDPOINTS.HEALTH_SUMMARY, { params: { date: formatDateForApi(date) } }));
