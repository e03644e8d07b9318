/*
 * Lists the tests of the lab cart with their other name, sample type and fee. The tests come from
 * the cart hook, while the note on health plan cover comes from the route parameters, so that note
 * is the same for each test. With no tests in the cart, only the header shows.
 */
import { StyleSheet, View } from "react-native";

import { Screen } from "@/components/layout/Screen";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { ScreenProps } from "@/navigation/routeParams";
import { LeftImageCenterText } from "@/widgets/labs/LeftImageCenterText";

import { getPricingBasedOnPaymentMethod } from "../cart/priceTexts";
import { useLabCart } from "../cart/useLabCart";
import { labStyles } from "../parts/labStyles";
import { PriceTag } from "../parts/PriceTag";

/** The cart's tests with their fees. Nothing leads here. */
export function SelectedTest({ route: { params } }: ScreenProps<"selectedTest">) {
  // Takes the tests alone, so bundles in the cart do not appear here.
  const { tests } = useLabCart();

  // A test without a type still keeps its "Sample Type:" line, with nothing after the colon,
  // whereas a missing alternative name drops its line. The fee is asked for without a payment
  // method, unlike on the confirm screen, so it does not follow a choice of cash or online.
  return (
    <Screen scroll textOnly header={<LeftImageCenterText text="Selected Test" />} contentStyle={labStyles.page}>
      {tests.map((test) => (
        <View key={test.test_id} style={styles.test}>
          <CustomFontTextView variant="strong">{test.test_name}</CustomFontTextView>
          {test.test_alternative_name ? (
            <CustomFontTextView variant="muted">{`Also Known as ${test.test_alternative_name}`}</CustomFontTextView>
          ) : null}
          <CustomFontTextView
            variant="bodySmall"
            numberOfLines={1}
          >{`Sample Type: ${test.type ?? ""}`}</CustomFontTextView>
          <View style={labStyles.inline}>
            <CustomFontTextView variant="bodySmall">Fee:</CustomFontTextView>
            <PriceTag {...getPricingBasedOnPaymentMethod(test)} color={ClassicColors.link_color} />
          </View>
          {params.isCashless && params.is_covered && (
            <CustomFontTextView variant="linkSmall">Cashless Booking - Covered by your Health Plan</CustomFontTextView>
          )}
        </View>
      ))}
    </Screen>
  );
}

const styles = StyleSheet.create({
  test: { gap: 4, paddingBottom: 16, borderBottomWidth: 1, borderColor: ClassicColors.listing_separator },
});
