import ShoppingCart from "lucide-react-native/icons/shopping-cart";
import Trash2 from "lucide-react-native/icons/trash-2";
import { useLayoutEffect } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { getLabtestBundleDetail } from "@/api/labs";
import { Button } from "@/components/buttons/Button";
import { Loader } from "@/components/feedback/Loader";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { Divider } from "@/components/layout/Divider";
import { outlined } from "@/components/layout/OutlinedCard";
import { Screen } from "@/components/layout/Screen";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { StrikeThroughText } from "@/components/text/StrikeThroughText";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { pricedNow } from "@/model/cartPrice";
import { type LabCartItem, asBundleItem } from "@/model/lab";
import { isPriced } from "@/model/labPrices";
import type { ScreenProps } from "@/navigation/routeParams";
import { PRICE_UNKNOWN } from "@/services/texts/messages";
import { useAppDispatch, useToken } from "@/state/hooks";
import { renewSelectedLab } from "@/state/slices/labTest";
import { useLoad } from "@foundation/loading/useLoad";

import { CartView } from "../cart/CartView";
import { bundleTexts } from "../cart/priceTexts";
import { CART_HEIGHT } from "../cart/useCartSheetMotion";
import { useCartToggle } from "../cart/useCartToggle";
import { useLabCart } from "../cart/useLabCart";
import { CommonResuableButton } from "../parts/CommonResuableButton";
import { LabelRow } from "../parts/LabelRow";
import { LabName } from "../parts/LabLogo";
import { labStyles } from "../parts/labStyles";
import { PriceTag } from "../parts/PriceTag";
import { Tag } from "../parts/Tag";
import { IncludedTests } from "./IncludedTests";

const HOW_IT_WORKS = [
  "Book a Discounted Test Bundle through heliva App",
  "Our Representative will Contact you to Confirm Details",
  "Visit Nearest Collection Center to Get your Tests Done",
  "Get your Test Reports Online",
];

export function LabbundleDetails({ navigation, route: { params } }: ScreenProps<"LabbundleDetails">) {
  const dispatch = useAppDispatch();
  const token = useToken();
  const details = useLoad(
    async () => {
      const loaded = await getLabtestBundleDetail(token, params.bundleID);
      return loaded && pricedNow(asBundleItem(loaded));
    },
    [params.bundleID],
    { onSuccess: (loaded) => loaded?.lab && dispatch(renewSelectedLab([loaded.lab])) },
  );
  const bundle = details.data;
  const cart = useCartToggle();
  const { items, add } = useLabCart();
  const title = bundle?.name;

  useLayoutEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);

  if (details.loading) return <Loader size="large" color={ClassicColors.app_orange} style={labStyles.fill} />;
  if (!bundle)
    return <LoadFailure error={details.error} message="No bundle information available" onRetry={details.reload} />;

  function handleProceedTocheckout(chosen: LabCartItem) {
    if (!isPriced(chosen)) return HVBaseComponent.renderErrorToast(PRICE_UNKNOWN);
    add(chosen);
    navigation.navigate("ConfirmLabTest", { isUploadPrescription: false });
  }

  return (
    <Screen
      edges={["bottom"]}
      // A filled cart has its sheet there, whose checkout is another one.
      footer={
        items.length === 0 && (
          <CommonResuableButton buttonText="Proceed to Checkout" onPress={() => handleProceedTocheckout(bundle)} />
        )
      }
    >
      <ScrollView contentContainerStyle={[labStyles.page, styles.aboveCart]}>
        <CustomFontTextView variant="heading">{bundle.name}</CustomFontTextView>
        {bundle.description ? <CustomFontTextView variant="bodySmall">{bundle.description}</CustomFontTextView> : null}
        {bundle.lab && (
          <View style={outlined.box}>
            <LabName name={bundle.lab.name} uri={bundle.lab.profile_image_url} />
          </View>
        )}
        <PackageCard bundle={bundle} inCart={cart.has(bundle)} onToggle={() => cart.toggle(bundle)} />
        <View style={[outlined.box, labStyles.stack]}>
          <CustomFontTextView variant="title" style={styles.orange}>
            How it works?
          </CustomFontTextView>
          {HOW_IT_WORKS.map((point) => (
            <View key={point} style={styles.point}>
              <CustomFontTextView variant="bodySmall">•</CustomFontTextView>
              <CustomFontTextView variant="bodySmall" style={labStyles.fill}>
                {point}
              </CustomFontTextView>
            </View>
          ))}
        </View>
      </ScrollView>
      <CartView />
      {cart.dialog}
    </Screen>
  );
}

function PackageCard({ bundle, inCart, onToggle }: { bundle: LabCartItem; inCart: boolean; onToggle: () => void }) {
  const { regular, final } = bundleTexts(bundle);
  const count = Number(bundle.test_bundle_items_count ?? 0);

  return (
    <View style={[outlined.box, labStyles.stack]}>
      <CustomFontTextView variant="strong">{`${count} ${count === 1 ? "Test Included:" : "Tests Included:"}`}</CustomFontTextView>
      <IncludedTests bundle={bundle} />
      <Divider />
      {regular !== undefined && (
        <LabelRow label="Regular Total Price">
          <StrikeThroughText typographyStyle="body3Regular">{regular}</StrikeThroughText>
        </LabelRow>
      )}
      <LabelRow label="Package Price" variant="body2Medium">
        <PriceTag final={final} variant="h2SemiBold" color={ClassicColors.link_color} />
      </LabelRow>
      {regular !== undefined && (
        <View style={styles.saving}>
          <Tag tone="saving">{`YOU SAVED ${bundle.discount_pc}%`}</Tag>
        </View>
      )}
      <Button
        commits={inCart ? "remove" : "add"}
        look={inCart ? "navyOutlined" : "navy"}
        size="medium"
        icon={inCart ? Trash2 : ShoppingCart}
        onPress={onToggle}
      >
        {inCart ? "Remove from cart" : "Add to Cart"}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  aboveCart: { paddingBottom: CART_HEIGHT + 16 },
  orange: { color: ClassicColors.orange_text },
  point: { flexDirection: "row", gap: 8 },
  saving: { alignItems: "flex-end" },
});
