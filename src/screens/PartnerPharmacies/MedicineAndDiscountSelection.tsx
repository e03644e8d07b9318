/*
 * Asks what the patient wants to get and shows a card for each option in the route's parameters.
 * The options bring their own content, while the table here adds picture, tint and destination by
 * option id. Without options, just the question is shown.
 */
import { StyleSheet } from "react-native";

import { DELIVERY_VAN, DISCOUNT_TAG } from "@/assets/pharmacyImages";
import { PharmacyHeader } from "@/components/layout/PharmacyHeader";
import { Screen } from "@/components/layout/Screen";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { orderColors } from "@/components/tokens/orderColors";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { OrderMethodCard } from "@/widgets/pharmacy/OrderMethodCard";
import type { PictureSource } from "@foundation/pictures/Picture";

/**
 * Partial makes a lookup by an unknown id possibly undefined for the type checker, so callers have
 * to handle an option that isn't listed here.
 */
const PATHS: Partial<
  Record<string, { picture: PictureSource; tint?: string; route: "AvailablePharmacies" | "Pharmacy" }>
> = {
  DISCOUNTED_MEDICINE: { picture: DISCOUNT_TAG, tint: orderColors.discountTint, route: "AvailablePharmacies" },
  MEDICINE_DELIVERY: { picture: DELIVERY_VAN, route: "Pharmacy" },
};

export function MedicineAndDiscountSelection(screen: ScreenProps<"MedicineAndDiscountSelection">) {
  return (
    <Screen scroll header={<PharmacyHeader title="Medicines" />} contentStyle={styles.page}>
      <CustomFontTextView role="heading" variant="title" style={styles.question}>
        What would you like to get ?
      </CustomFontTextView>
      {screen.route.params.options?.map((option) => {
        // An option outside the table still gets a card, but without a picture, in the delivery
        // tint, and with a press that does nothing. MEDICINE_DELIVERY names no tint and so takes
        // the same default.
        const path = PATHS[option.id];
        return (
          <OrderMethodCard
            key={option.id}
            option={option}
            picture={path?.picture}
            pictureSize={75}
            tint={path?.tint ?? orderColors.deliveryTint}
            onPress={() => path && NavigateTo(screen, path.route)}
          />
        );
      })}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16, paddingTop: 100 },
  question: { marginBottom: 8, fontSize: 20, textAlign: "center", color: ClassicColors.neutral_dark },
});
