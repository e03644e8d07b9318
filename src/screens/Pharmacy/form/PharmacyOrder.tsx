import { useRef } from "react";
import { type LayoutChangeEvent, ScrollView, StyleSheet } from "react-native";

import { ButtonBar } from "@/components/layout/ButtonBar";
import { PharmacyHeader } from "@/components/layout/PharmacyHeader";
import { Screen } from "@/components/layout/Screen";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { ScreenProps } from "@/navigation/routeParams";

import { CartPayment } from "./CartPayment";
import { DeliveryInfo } from "./DeliveryInfo";
import { AddressDetails, PersonalDetails } from "./FormDetail";
import { FormSectionCard } from "./FormSectionCard";
import type { FormSection } from "./orderRules";
import { UploadPrescription } from "./UploadPrescription";
import { usePharmacyOrder } from "./usePharmacyOrder";

export function PharmacyOrder({ route: { params } }: ScreenProps<"PharmacyOrderDetail" | "PharmacyOrder">) {
  const isCart = params.from === "MedicineCart";
  const page = useRef<ScrollView>(null);
  const offsets = useRef({ top: 0, address: 0, personal: 0 });
  const order = usePharmacyOrder(isCart, (section) => page.current?.scrollTo({ y: offsets.current[section] }));
  const { form, busy } = order;

  function place(section: FormSection, { nativeEvent }: LayoutChangeEvent) {
    offsets.current[section] = nativeEvent.layout.y;
  }

  return (
    <Screen
      backgroundColor={ClassicColors.HOME_BACKGROUND_COLOR}
      header={<PharmacyHeader title="Confirm Medicine Order" />}
      footer={
        <ButtonBar text="Confirm Order" commits loading={busy} disabled={!order.canConfirm} onPress={order.confirm} />
      }
    >
      <ScrollView ref={page} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        {isCart ? <CartPayment order={order} /> : <UploadPrescription form={form} loading={busy} />}
        <FormSectionCard title="Address details*" onLayout={(event) => place("address", event)}>
          <AddressDetails form={form} settings={order.settings.data} loading={busy} />
        </FormSectionCard>
        <FormSectionCard title="Personal details" onLayout={(event) => place("personal", event)}>
          <PersonalDetails form={form} loading={busy} />
        </FormSectionCard>
        <DeliveryInfo />
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { gap: 20, padding: 16, paddingBottom: 32 } });
