import type { ServerId } from "./flags";

export type OrderKind = "lab" | "medicine";

/** What the reply to a booking says. */
export interface PlacedOrder {
  orderId?: ServerId;
  isPaid: boolean;
  /** The gateway's page, while an online payment is due. */
  paymentLink?: string;
}

/** The phone's own note of an order that it has sent. */
export interface SentOrder {
  accountId: string;
  kind: OrderKind;
  /** What was ordered. An account has one note for the same goods. */
  goods: string;
  sentAt: number;
  /** How it was to be delivered and paid, the amounts included. */
  terms?: string;
  /** The draft of an order against prescriptions. */
  draftId?: ServerId;
  /** The ids of earlier orders of the same goods. */
  predecessors?: string[];
  /** An earlier request for the same goods was never accounted for, so a listed order may be either's. */
  hasTwin?: boolean;
  /** The server itself answered, if only with an error, so it is no longer at work on the request. */
  wasAnswered?: boolean;
  /** Missing until the reply has come. */
  placed?: PlacedOrder;
}
