import { useState } from "react";
import { View } from "react-native";

import { Divider } from "@/components/layout/Divider";
import { OutlinedCard, outlined } from "@/components/layout/OutlinedCard";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { Touchable } from "@foundation/press/Touchable";
import { besideText } from "@foundation/text/enlarged";

import { textsOf } from "../cart/priceTexts";
import type { LabCart } from "../cart/useLabCart";
import { cartLines } from "../ordering/bill";
import { LabelRow } from "../parts/LabelRow";
import { LabName } from "../parts/LabLogo";
import { PriceTag } from "../parts/PriceTag";

const FOLDED_ROWS = 2;

export function LabSummaryCard({ cart }: { cart: LabCart }) {
  const [expanded, setExpanded] = useState(false);
  const lines = cartLines(cart);

  return (
    <OutlinedCard>
      <LabName name={cart.lab?.name} uri={cart.lab?.profile_image_url} />
      {(expanded ? lines : lines.slice(0, FOLDED_ROWS)).map(({ key, label, price }) => (
        <LabelRow key={key} label={label}>
          <PriceTag {...textsOf(price)} />
        </LabelRow>
      ))}
      <Divider />
      <View style={[outlined.spread, besideText().row]}>
        <View>
          {lines.length > FOLDED_ROWS && (
            <Touchable label={expanded ? "Show less" : "Expand all tests"} onPress={() => setExpanded(!expanded)}>
              <AppText variant="body3Medium" color={Colors.content.primary.default}>
                {expanded ? "Show Less" : "Expand All"}
              </AppText>
            </Touchable>
          )}
        </View>
        <PriceTag {...textsOf(cart.totals)} variant="body2Bold" />
      </View>
    </OutlinedCard>
  );
}
