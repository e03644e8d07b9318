import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { classicTypography } from "@/components/tokens/classicTypography";
import { insuredHomeColors } from "@/components/tokens/insuredHomeColors";
import { readAmount } from "@/model/amount";
import type { InsurancePackageRecord } from "@/model/insuredHome";
import { exactPrice } from "@/services/texts/price";

import { cardText } from "../cardText";
import { balanceColors } from "./balance";
import { BalanceProgressBar } from "./BalanceProgressBar";

export function OpdLimits({ plan }: { plan: InsurancePackageRecord }) {
  const balance = readAmount(plan.opd_balance);
  const total = readAmount(plan.opd_limit_amount);
  const status = plan.balance_status;
  const stateText = [classicTypography.label, { color: balanceColors(status).text }];

  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <CustomFontTextView variant="caption" style={cardText.fill}>
          OPD Limits
          {status && status.value !== "OK" && (
            <CustomFontTextView style={stateText}>{` (${status.text})`}</CustomFontTextView>
          )}
        </CustomFontTextView>
        <CustomFontTextView style={stateText}>
          {`${exactPrice(balance)} / `}
          <CustomFontTextView style={styles.limit}>{exactPrice(total)}</CustomFontTextView>
        </CustomFontTextView>
      </View>
      {balance !== undefined && total !== undefined && (
        <BalanceProgressBar balance={balance} total={total} balanceStatus={status} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  limit: { color: insuredHomeColors.balance.limit },
});
