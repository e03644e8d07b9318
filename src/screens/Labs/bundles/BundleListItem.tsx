/*
 * Shows a bundle with its name, price, lab, discount and included tests in one pressable card. The
 * texts for the prices come from bundleTexts and the cart mark from useLabCart, so the card holds
 * no state of its own. A press is logged first and then opens the bundle's detail. The viewAll
 * flag decides whether the tests are listed in full or in brief.
 */
import { useNavigation, useRoute } from "@react-navigation/native";
import { LinearGradient } from "expo-linear-gradient";
import ShoppingCart from "lucide-react-native/icons/shopping-cart";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { Disc } from "@/components/layout/Disc";
import { outlined } from "@/components/layout/OutlinedCard";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { StrikeThroughText } from "@/components/text/StrikeThroughText";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Colors } from "@/components/tokens/Colors";
import { overlays } from "@/components/tokens/overlays";
import type { LabCartItem } from "@/model/lab";
import { Touchable } from "@foundation/press/Touchable";
import { besideText } from "@foundation/text/enlarged";

import { logCardPress } from "../analytics";
import { bundleTexts } from "../cart/priceTexts";
import { useLabCart } from "../cart/useLabCart";
import { LabName } from "../parts/LabLogo";
import { labStyles } from "../parts/labStyles";
import { PriceTag } from "../parts/PriceTag";
import { Tag } from "../parts/Tag";
import { IncludedTests } from "./IncludedTests";

type Props = { bundleItem: LabCartItem; viewAll?: boolean; containerStyle?: StyleProp<ViewStyle> };

/**
 * The const assertion keeps this a tuple of two colours, as the gradient's colors prop asks for at
 * least two and a plain array type does not promise that.
 */
const GRADIENT = [ClassicColors.LIGHT_PURPLE_COLOR, Colors.background.primary.light] as const;
const BLUE = ClassicColors.link_color;

/** A bundle's card, which opens its detail. */
export function BundleListItem({ bundleItem: bundle, viewAll = true, containerStyle }: Props) {
  const navigation = useNavigation();
  // Taken from the route, so the log names the screen the card was pressed on, wherever the card
  // is used.
  const screenName = useRoute().name;
  const inCart = useLabCart().has(bundle);
  // A regular price is there only when it should be struck through. If it is undefined, the whole
  // offer is left out, the discount tag included, even when the bundle has a discount_pc.
  const { regular, final } = bundleTexts(bundle);
  const room = besideText();

  function open() {
    logCardPress("Lab Bundle Card", bundle, screenName);
    // Only a null or undefined id is replaced here, so an id of 0 would be passed on as it is.
    navigation.navigate("LabbundleDetails", { bundleID: bundle.id ?? "" });
  }

  // The tests panel is chosen with a ternary because a bare length of 0 would be rendered as a
  // number outside a text, which React Native does not allow. The count goes through Number, so 1
  // and "1" both give "TEST INCLUDED"; any other count, or none, gives the plural.
  return (
    <Touchable pressedOpacity={0.9} onPress={open} style={containerStyle}>
      <LinearGradient colors={GRADIENT} style={styles.card}>
        <View style={outlined.row}>
          <CustomFontTextView variant="strong" numberOfLines={2} style={labStyles.fill}>
            {bundle.name}
          </CustomFontTextView>
          {inCart && (
            <View accessible role="img" aria-label="In your cart">
              <Disc size={22} color={BLUE}>
                <ShoppingCart size={12} color={ClassicColors.white} />
              </Disc>
            </View>
          )}
          <PriceTag final={final} variant="body2Bold" color={BLUE} />
        </View>
        <View style={[outlined.row, room.row]}>
          <View style={[labStyles.fill, room.text]}>
            <LabName name={bundle.lab?.name} uri={bundle.lab?.profile_image_url} />
          </View>
          {regular !== undefined && (
            <View style={styles.offer}>
              <StrikeThroughText>{regular}</StrikeThroughText>
              <Tag tone="success">{`${bundle.discount_pc}% Off`}</Tag>
            </View>
          )}
        </View>
        {bundle.test_bundle_items?.length ? (
          <View style={styles.panel}>
            <CustomFontTextView variant="muted">
              {Number(bundle.test_bundle_items_count) === 1 ? "TEST INCLUDED" : "TESTS INCLUDED"}
            </CustomFontTextView>
            <IncludedTests bundle={bundle} brief={!viewAll} />
          </View>
        ) : null}
      </LinearGradient>
    </Touchable>
  );
}

/**
 * Both the card and its white panel may grow, so in a container taller than their content they
 * fill the spare height instead of leaving a gap below.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1, gap: 8, padding: 12, borderRadius: 12, boxShadow: overlays.cardShadow },
  offer: { alignItems: "flex-end", gap: 4 },
  panel: { flexGrow: 1, gap: 8, padding: 10, borderRadius: 8, backgroundColor: ClassicColors.white },
});
