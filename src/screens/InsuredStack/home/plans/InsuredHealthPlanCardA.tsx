import { StyleSheet, View } from "react-native";

import { HomeImageAssets } from "@/assets/homeImageAssets";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { colorScheme } from "@/components/tokens/colorScheme";
import { homeStyle } from "@/components/tokens/homeStyle";
import { isSet } from "@/model/flags";
import type { InsurancePackageRecord } from "@/model/insuredHome";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { GradientText } from "./GradientText";
import { LabeledTooltipRow } from "./LabeledTooltipRow";
import { OpdLimits } from "./OpdLimits";
import { PlanPlaceholder } from "./PlanPlaceholder";
import { PlanValidity } from "./PlanValidity";

type Props = {
  data: InsurancePackageRecord | undefined;
  width: number;
  switching: boolean;
  onSwitch: (plan: InsurancePackageRecord) => void;
};

export function InsuredHealthPlanCardA({ data: plan, width, switching, onSwitch }: Props) {
  if (!plan?.package_name || !plan.user_name) return <PlanPlaceholder style={[styles.card, { width }]} />;

  return (
    <View role="group" aria-label={plan.package_name} style={[styles.card, { width }]}>
      <Picture source={HomeImageAssets.planCardDots} contentFit="cover" style={StyleSheet.absoluteFill} />
      <View style={styles.row}>
        <GradientText text={plan.package_name} hasImage={Boolean(plan.company_logo)} />
        {Boolean(plan.company_logo) && <Picture source={plan.company_logo} size={28} style={styles.logo} />}
      </View>
      <View style={styles.row}>
        <View style={styles.holder}>
          <CustomFontTextView numberOfLines={2} variant="strong">
            {plan.user_name}
          </CustomFontTextView>
          <CustomFontTextView variant="caption">{plan.coverage}</CustomFontTextView>
        </View>
        {!isSet(plan.currently_used) && (
          <Touchable
            // The button stays until the home has loaded again, so it rests for a moment after a switch.
            commits={String(switching)}
            disabled={switching}
            onPress={() => onSwitch(plan)}
            style={[styles.switch, switching && styles.busy]}
          >
            <CustomFontTextView style={homeStyle.blueSemibold}>Switch to this plan</CustomFontTextView>
          </Touchable>
        )}
      </View>
      <View style={styles.terms}>
        {plan.product_type ? (
          <LabeledTooltipRow label="Product Type" value={plan.product_type} toolTipText={plan.product_description} />
        ) : null}
        {plan.has_cashless_opd ? <OpdLimits plan={plan} /> : null}
        <PlanValidity plan={plan} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 227,
    gap: 4,
    padding: 14,
    overflow: "hidden",
    borderRadius: 16,
    backgroundColor: colorScheme.AppWhite,
  },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  logo: { borderRadius: 6 },
  holder: { flex: 1 },
  switch: {
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: colorScheme.AppBlue,
    borderRadius: 16,
    backgroundColor: colorScheme.AppWhite,
  },
  busy: { opacity: 0.5 },
  terms: { gap: 10, marginTop: "auto" },
});
