/*
 * Gives the medicine screens their title bar and, unless `showCart` is false, a button that opens
 * the cart. Its badge follows the store, so it changes as soon as a card adds or removes a line.
 */
import { useNavigation } from "@react-navigation/native";
import ShoppingCart from "lucide-react-native/icons/shopping-cart";
import { StyleSheet, View } from "react-native";

import { PharmacyHeader } from "@/components/layout/PharmacyHeader";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { useAppSelector } from "@/state/hooks";
import { Touchable } from "@foundation/press/Touchable";

/**
 * The highest number the small badge spells out: 9 lines show "9", 10 show "9+".
 */
const MOST_SHOWN = 9;

export function MedicineHeader({ title, showCart = true }: { title: string; showCart?: boolean }) {
  return <PharmacyHeader title={title} action={showCart ? <CartButton /> : undefined} />;
}

function CartButton() {
  const navigation = useNavigation();
  // Counts lines and not packs, so three packs of one medicine make 1.
  const lines = useAppSelector(({ cart }) => cart.items.length);

  // The label speaks the full number even where the badge is cut: 12 lines read "Cart, 12 items"
  // beside "9+". An empty cart has no badge, but the button still works.
  return (
    <Touchable
      label={`Cart, ${lines} ${lines === 1 ? "item" : "items"}`}
      onPress={() => navigation.navigate("MedicineCart")}
    >
      <ShoppingCart size={24} color={ClassicColors.link_color} />
      {lines > 0 && (
        <View style={styles.badge}>
          <CustomFontTextView variant="label" allowFontScaling={false} style={styles.count}>
            {lines > MOST_SHOWN ? `${MOST_SHOWN}+` : lines}
          </CustomFontTextView>
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: "absolute",
    top: -8,
    right: -8,
    width: 18,
    height: 18,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 9,
    backgroundColor: ClassicColors.app_orange,
  },
  count: { fontSize: 10 },
});
