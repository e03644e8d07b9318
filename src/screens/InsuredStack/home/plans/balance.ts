import { colorScheme } from "@/components/tokens/colorScheme";
import { insuredHomeColors } from "@/components/tokens/insuredHomeColors";
import { getBalanceStatus } from "@/model/balanceStatus";
import type { OpdBalanceStatus } from "@/model/slots";

const { AppBlack, AppOrange, CreamColor, LightPurple } = colorScheme;
const { remaining, consumed } = insuredHomeColors.balance;

const COLORS = {
  OK: { text: AppBlack, remaining, used: LightPurple },
  LOW_BALANCE: { text: AppOrange, remaining: AppOrange, used: CreamColor },
  CONSUMED: { text: consumed, remaining: consumed, used: consumed },
};

export const balanceColors = (status: OpdBalanceStatus | undefined) => COLORS[getBalanceStatus(status?.value) || "OK"];

/** What is left of the limit, from 0 to 100. */
export const remainingShare = (balance: number, total: number) =>
  balance > 0 ? Math.min(100, (balance / total) * 100) : 0;
