import type { WearableSummary } from "@vyofit/vyoFit";

import type { ServerFlag, ServerId } from "./flags";
import type { UpcomingAppointmentItem, UpcomingLabItem, UpcomingMedicineItem, UpcomingSurgeryItem } from "./homeCards";
import type { SearchServerConfig } from "./search";

export interface DailyMetric {
  id: string;
  name: string;
  value: number | string;
}

export interface DailyMetrics {
  show_section?: ServerFlag;
  title?: string;
  metrics?: DailyMetric[];
}

/** The settings of the home screen for one city, and what the rest of the app learns along with them. */
export interface HomeScreenData {
  status?: boolean;
  typesenseSenseConfigs?: SearchServerConfig;
  wallet_balance?: number | string | null;
  wearable?: WearableSummary | null;
  daily_metrics?: DailyMetrics | null;
  show_instant_doctor_card?: ServerFlag;
  surgeries_banner?: { state?: ServerFlag; message?: string; url?: string } | null;
  heliva_care?: { available_specialties?: { id: ServerId }[] };

  /** Shown where the home cards hold nothing of the kind. */
  upcoming_appointment?: UpcomingAppointmentItem | UpcomingAppointmentItem[] | null;
  upcoming_lab_appointments?: UpcomingLabItem[] | null;
  upcoming_pharmacy?: UpcomingMedicineItem | null;
  upcoming_surgery?: UpcomingSurgeryItem | null;
}
