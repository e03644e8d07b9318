import { useNavigation } from "@react-navigation/native";
import ChevronDown from "lucide-react-native/icons/chevron-down";
import ChevronUp from "lucide-react-native/icons/chevron-up";
import Trash2 from "lucide-react-native/icons/trash-2";
import { ScrollView, StyleSheet, View } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import Animated from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { Button } from "@/components/buttons/Button";
import { IconButton } from "@/components/buttons/IconButton";
import { outlined } from "@/components/layout/OutlinedCard";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { type LabCartItem, itemKeyOf, itemNameOf } from "@/model/lab";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { UserActionTypes } from "@/services/analytics/eventTypes";
import { useLoad } from "@foundation/loading/useLoad";
import { Backdrop } from "@foundation/overlays/Backdrop";
import { removing } from "@foundation/press/DoubleTapShield";
import { Touchable } from "@foundation/press/Touchable";
import { useBackKey } from "@foundation/screen/useBackKey";
import { useOnReturn } from "@foundation/screen/useOnReturn";
import { isTextEnlarged } from "@foundation/text/enlarged";

import { labStyles } from "../parts/labStyles";
import { PriceTag } from "../parts/PriceTag";
import { getPricingBasedOnPaymentMethod, selectedCount, textsOf } from "./priceTexts";
import { renewLabPrices } from "./renewLabPrices";
import { useCartSheetMotion } from "./useCartSheetMotion";
import { type LabCart, useLabCart } from "./useLabCart";

/** Lies over the foot of its host while the lab cart holds anything. */
export function CartView() {
  const cart = useLabCart();
  return cart.items.length > 0 && <CartSheet cart={cart} />;
}

function CartSheet({ cart }: { cart: LabCart }) {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const { expanded, settle, pan, fade, frame } = useCartSheetMotion(bottom);
  const Chevron = expanded ? ChevronDown : ChevronUp;
  const count = selectedCount(cart.items.length);
  const price = textsOf(cart.totals);

  const prices = useLoad(() => renewLabPrices(cart), [cart.items.length]);
  useOnReturn(prices.revalidate);
  useBackKey(() => settle(false), expanded);

  function proceed() {
    AnalyticsService.logUserAction(UserActionTypes.CLICK, "Button", {
      entity_name: "Proceed to checkout",
      screen_name: "Lab Cart View",
      source_of_action: null,
    });
    navigation.navigate("ConfirmLabTestRedesigned", { isUploadPrescription: false });
  }

  return (
    <>
      {expanded && (
        <Animated.View style={[StyleSheet.absoluteFill, fade]}>
          <Backdrop color="rgba(0, 0, 0, 0.4)" onPress={() => settle(false)} />
        </Animated.View>
      )}
      <Animated.View style={[styles.sheet, { paddingBottom: bottom }, frame]}>
        <GestureDetector gesture={pan}>
          <View collapsable={false}>
            <Animated.View style={[styles.handle, fade]} />
            <Touchable
              aria-expanded={expanded}
              onPress={() => settle(!expanded)}
              style={[outlined.spread, styles.header]}
            >
              <View style={labStyles.inline}>
                <AppText variant="body3Medium" style={styles.count}>
                  {count}
                </AppText>
                <Chevron size={18} color={Colors.content.gray.default} />
              </View>
              {/* Enlarged, only the price to pay has room. */}
              <PriceTag
                final={price.final}
                regular={isTextEnlarged() ? undefined : price.regular}
                variant="body2Bold"
              />
            </Touchable>
          </View>
        </GestureDetector>
        <ScrollView style={labStyles.fill}>
          {expanded && cart.items.map((item) => <CartRow key={itemKeyOf(item)} item={item} onRemove={cart.remove} />)}
        </ScrollView>
        <Button commits look="primary" size="large" onPress={proceed} style={styles.proceed}>
          Proceed
        </Button>
      </Animated.View>
    </>
  );
}

function CartRow({ item, onRemove }: { item: LabCartItem; onRemove: (item: LabCartItem) => void }) {
  const name = itemNameOf(item);
  return (
    <View style={[outlined.row, styles.row]}>
      <View style={labStyles.texts}>
        <AppText variant="body3Medium" numberOfLines={2}>
          {name}
        </AppText>
        <PriceTag {...getPricingBasedOnPaymentMethod(item)} />
      </View>
      <IconButton
        icon={Trash2}
        size={20}
        color={Colors.content.danger.emphasis}
        label={`Remove ${name}`}
        commits
        onPress={removing(() => onRemove(item))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    position: "absolute",
    right: 0,
    bottom: 0,
    left: 0,
    borderColor: Colors.stroke.gray.default,
    backgroundColor: Colors.background.additional.white,
  },
  handle: {
    alignSelf: "center",
    width: 54,
    height: 4,
    marginTop: 8,
    borderRadius: 2,
    backgroundColor: Colors.background.gray.disable,
  },
  header: { height: 48, paddingHorizontal: 16 },
  count: { textDecorationLine: "underline" },
  row: { marginHorizontal: 16, paddingVertical: 12, borderTopWidth: 1, borderColor: Colors.stroke.gray.disable },
  proceed: { marginHorizontal: 16, marginVertical: 12 },
});
