/*
 * Shows the cart's lines with their total and leads on to checkout or back to the catalogue. What
 * is drawn comes from the cart slice: the cards change quantities there, and the price renewal is
 * started here but its result is not read, so new prices appear through the store.
 */
import Plus from "lucide-react-native/icons/plus";
import { StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { EmptyNotice } from "@/components/feedback/EmptyNotice";
import { ButtonBar } from "@/components/layout/ButtonBar";
import { Screen } from "@/components/layout/Screen";
import { PagedList } from "@/components/lists/PagedList";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { pharmacyOf } from "@/model/medicine";
import type { ScreenProps } from "@/navigation/routeParams";
import { FbEvents } from "@/services/analytics/FbEvents";
import { pkrCommaSeparatedCurrency } from "@/services/texts/price";
import { useAppSelector } from "@/state/hooks";
import { renewMedicinePrices } from "@/widgets/pharmacy/renewMedicinePrices";
import { useOnMount } from "@foundation/hooks/useOnMount";
import { useLoad } from "@foundation/loading/useLoad";
import { Picture } from "@foundation/pictures/Picture";
import { useOnReturn } from "@foundation/screen/useOnReturn";

import { MedicineCardItem } from "../MedicineCardItem";
import { MedicineHeader } from "../MedicineHeader";
import { medicineImageAssets } from "../medicineImageAssets";

export function MedicineCart({ navigation }: ScreenProps<"MedicineCart">) {
  const { items, total } = useAppSelector(({ cart }) => cart);
  // Worked out from the lines and not stored. It decides when prices are renewed and goes along to
  // checkout and to the catalogue.
  const pharmacyId = pharmacyOf(items);
  const isFilled = items.length > 0;

  // Depends on the pharmacy alone, so changing a quantity does not ask for prices again. Removing
  // lines does so only where that changes the pharmacy.
  const prices = useLoad(() => renewMedicinePrices(items), [pharmacyId]);
  // Prices may have moved while another screen was in front, so they are asked for again on
  // return.
  useOnReturn(prices.revalidate);

  // Reports the cart once per mount, with the total and the number of lines of the first render.
  // Later changes send nothing, nor does a cart that opens empty.
  useOnMount(() => {
    if (isFilled) FbEvents.addToCart(total, "medicine", items.length);
  });

  // The order screen is nested in "Pharmacy", so its name and params travel inside that route's
  // own params.
  const checkOut = () =>
    navigation.navigate("Pharmacy", { screen: "PharmacyOrderDetail", params: { from: "MedicineCart", pharmacyId } });

  // `loading` is fixed at false because the lines are already in the store, so an empty cart shows
  // its notice at once. The checkout bar and the card for adding more both disappear with the last
  // line.
  return (
    <Screen
      backgroundColor={ClassicColors.HOME_BACKGROUND_COLOR}
      header={<MedicineHeader title="My Cart" showCart={false} />}
      footer={
        isFilled && (
          <ButtonBar text="Proceed to Checkout" commits onPress={checkOut}>
            <View style={styles.total}>
              <CustomFontTextView variant="body">Total Price</CustomFontTextView>
              <CustomFontTextView variant="title">{pkrCommaSeparatedCurrency(total)}</CustomFontTextView>
            </View>
          </ButtonBar>
        )
      }
    >
      <PagedList
        list={{ items, loading: false }}
        keyOf={({ id }) => id}
        renderItem={(line) => <MedicineCardItem product={line} />}
        footer={
          isFilled ? <AddMoreItemsCard onPress={() => navigation.navigate("MedicineListing", { pharmacyId })} /> : null
        }
        empty={
          <EmptyNotice
            picture={<Picture source={medicineImageAssets.EMPTY_CART} style={styles.emptyCart} />}
            title="There are no items in your Cart"
            action={{ text: "Continue Shopping", onPress: () => navigation.goBack() }}
          />
        }
        contentContainerStyle={styles.list}
      />
    </Screen>
  );
}

/**
 * Leads to the catalogue of the pharmacy the cart already belongs to, since its caller passes that
 * id along.
 */
function AddMoreItemsCard({ onPress }: { onPress: () => void }) {
  return (
    <Button look="navyOutlined" size="large" icon={Plus} onPress={onPress} style={styles.addMore}>
      Add more items
    </Button>
  );
}

/**
 * The side margin of 16 and the radius of 12 repeat those of the medicine cards above, so the
 * dashed button lines up with them.
 */
const styles = StyleSheet.create({
  list: { paddingTop: 16, paddingBottom: 30 },
  total: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  addMore: { marginHorizontal: 16, borderRadius: 12, borderStyle: "dashed" },
  emptyCart: { width: 160, height: 130 },
});
