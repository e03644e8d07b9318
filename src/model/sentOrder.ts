import type { ServerId } from "./flags";
import type { OrderedFromLab } from "./lab";
import type { CartItem } from "./medicine";

export type OrderKind = "lab" | "medicine";
export type SentKind = OrderKind | "appointment" | "instantCall";

/** What the reply to a booking says. */
export interface PlacedOrder {
  orderId?: ServerId;
  isPaid: boolean;
  /** The gateway's page, while an online payment is due. */
  paymentLink?: string;
}

/** What an order takes from the lab cart, or from that of medicines. */
export type OrderedGoods = OrderedFromLab | { medicines: CartItem[] };

/** The phone's own note of an order, a booking or an instant call that it has sent. */
export interface SentOrder {
  accountId: string;
  kind: SentKind;
  /**
   * What was ordered: the doctor and clinic of a visit, or the speciality of a call. An account has one note for each, and
   * one for every earlier order of the same goods, by its id.
   */
  goods: string;
  sentAt: number;
  /** How an order was to be delivered and paid, the amounts included; whom a visit is for, and when. */
  terms?: string;
  /** What the request completes: the draft of an order against prescriptions, or an unpaid appointment. */
  draftId?: ServerId;
  /** The ids of earlier calls in the same speciality. */
  predecessors?: string[];
  /** The patient and the items, as the listing of orders shows them. */
  content?: string;
  /** An earlier request for the same goods was never accounted for, so a listed order may be either's. */
  hasTwin?: boolean;
  /** The server itself answered, if only with an error, so it is no longer at work on the request. */
  wasAnswered?: boolean;
  /** Missing until the reply has come. */
  placed?: PlacedOrder;
  /** What the cart still holds of it, whether or not its reply came. */
  inCart?: OrderedGoods;
  /** The patient, as the cart names the one that it was last ordered for. */
  orderedFor?: ServerId;
}

/** What a note says, apart from whose order it is and what of. */
export type SentDetails = Omit<SentOrder, "accountId" | "kind" | "goods">;
