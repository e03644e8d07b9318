import type { PaymentMethodKey } from "@/model/payment";
import { UserActionTypes } from "@/services/analytics/eventTypes";
import { logGA4AndWebEngageEvent } from "@/services/analytics/logGA4AndWebEngageEvent";

const METHOD_LABELS: Partial<Record<PaymentMethodKey, string>> = {
  CREDIT_CARD: "Card",
  JAZZ_CASH: "Jazzcash",
  EASY_PAISA: "Easypaisa",
  BANK_TRANSFER: "Bank Transfer",
};

export const methodLabel = (key: PaymentMethodKey) => METHOD_LABELS[key] ?? "";

export const logScreen = (screenName: string, category: string, source: string | undefined) =>
  logGA4AndWebEngageEvent({ screenName, category, data: { source_of_action: source } });

export const logClick = (entityType: "button" | "card", name: string, source: "Appointment" | "Payment") =>
  logGA4AndWebEngageEvent({
    actionName: UserActionTypes.CLICK,
    entityType,
    data: { entity_name: name, screen_name: "Consultation Confirmation", source_of_action: source },
  });
