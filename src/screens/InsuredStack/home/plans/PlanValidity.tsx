import TriangleAlert from "lucide-react-native/icons/triangle-alert";
import { StyleSheet, View } from "react-native";

import { IC_MAIN_LOGO } from "@/assets/imageAssets";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { colorScheme } from "@/components/tokens/colorScheme";
import type { InsurancePackageRecord } from "@/model/insuredHome";
import { formatDate } from "@/services/dates/format";
import { Picture } from "@foundation/pictures/Picture";

const WARNING = colorScheme.AppRedColor100;

export function PlanValidity({ plan: { valid_till, status } }: { plan: InsurancePackageRecord }) {
  const warning = status?.value === "NEAR_EXPIRE" ? status.text : undefined;

  return (
    <View style={styles.row}>
      <View>
        <CustomFontTextView variant="caption" style={styles.label}>
          VALID TILL
        </CustomFontTextView>
        <CustomFontTextView variant="label">{formatDate(valid_till)}</CustomFontTextView>
      </View>
      <View style={styles.warning}>
        {warning && (
          <CustomFontTextView variant="caption" style={styles.light}>
            {warning.light}{" "}
            <CustomFontTextView variant="label" style={styles.bold}>
              {warning.bold}
            </CustomFontTextView>
          </CustomFontTextView>
        )}
        {Boolean(warning?.bold) && <TriangleAlert size={12} color={WARNING} />}
      </View>
      <Picture source={IC_MAIN_LOGO} style={styles.logo} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-end", gap: 10 },
  label: { fontSize: 9, letterSpacing: 0.5 },
  warning: { flex: 1, flexDirection: "row", alignItems: "center", gap: 4 },
  light: { flexShrink: 1, color: WARNING },
  bold: { fontSize: 11, color: WARNING },
  logo: { width: 73, height: 16 },
});
