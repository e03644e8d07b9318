import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { classicTypography } from "@/components/tokens/classicTypography";
import { insuredHomeColors } from "@/components/tokens/insuredHomeColors";
import type { InsurancePackageRecord } from "@/model/insuredHome";
import { numberWithCommas } from "@/services/texts/price";

import { cardText } from "../cardText";
import { balanceColors } from "./balance";
import { BalanceProgressBar } from "./BalanceProgressBar";

export function OpdLimits({ plan }: { plan: InsurancePackageRecord }) {
  const balance = plan.opd_balance ?? 0;
  const total = plan.opd_limit_amount ?? 0;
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
          {`Rs. ${numberWithCommas(balance)} / `}
          <CustomFontTextView style={styles.limit}>{`Rs. ${numberWithCommas(total)}`}</CustomFontTextView>
        </CustomFontTextView>
      </View>
      <BalanceProgressBar balance={balance} total={total} balanceStatus={status} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  limit: { color: insuredHomeColors.balance.limit },
});
