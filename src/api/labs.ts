import type { Reply } from "@/model/envelope";
import type { ServerId } from "@/model/flags";

import { BASE_URL_VERSION_FIVE } from "./core/bases";
import type { Token } from "./core/headers";
import { performPostRequestWithTokenInHeaders } from "./core/requestHelpers";
import { bit, form } from "./core/wire";

interface VoucherAnswer {
  bookingId: ServerId | undefined;
  /** False when the user denies having used an expired voucher. */
  isClaimed?: boolean;
  token: Token;
}

export const onClaimLabVoucherDiscount = ({ bookingId, isClaimed = true, token }: VoucherAnswer) =>
  performPostRequestWithTokenInHeaders<Reply>(
    `${BASE_URL_VERSION_FIVE}/appointment/update_lab_discount_claim_status`,
    form({ booking_id: bookingId, is_claimed: bit(isClaimed) }),
    token,
  );
