/*
 * Lays out the medicine order form for two ways in: a cart, with its payment block on top, or a
 * prescription, with the upload block there. One order object from usePharmacyOrder feeds the
 * sections and the footer button, so they work on the same fields and busy state. Section
 * positions come in through place and are read back by pageScroll when a part of the form has to
 * be brought into view.
 */
import { useRef } from "react";
import { ScrollView, StyleSheet } from "react-native";

import { ButtonBar } from "@/components/layout/ButtonBar";
import { PharmacyHeader } from "@/components/layout/PharmacyHeader";
import { Screen } from "@/components/layout/Screen";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { ScreenProps } from "@/navigation/routeParams";

import { CartPayment } from "./CartPayment";
import { DeliveryInfo } from "./DeliveryInfo";
import { FormDetail } from "./FormDetail";
import type { FormSection } from "./orderRules";
import { UploadPrescription } from "./UploadPrescription";
import { usePharmacyOrder } from "./usePharmacyOrder";

export function PharmacyOrder({ route: { params } }: ScreenProps<"PharmacyOrderDetail" | "PharmacyOrder">) {
  const isCart = params.from === "MedicineCart";
  const page = useRef<ScrollView>(null);
  // A ref, so that a new position does not render the page again and pageScroll reads the latest
  // numbers. Until place has been called for a section, its offset is 0 and scrolling there goes
  // to the top of the page.
  const offsets = useRef({ top: 0, address: 0, personal: 0 });
  const pageScroll = (section: FormSection) => page.current?.scrollTo({ y: offsets.current[section] });
  const order = usePharmacyOrder(isCart, pageScroll);
  const { form, busy } = order;

  function place(section: FormSection, y: number) {
    offsets.current[section] = y;
  }

  return (
    <Screen
      backgroundColor={ClassicColors.FORM_BACKGROUND_COLOR}
      header={<PharmacyHeader title="Confirm Medicine Order" />}
      footer={
        <ButtonBar text="Confirm Order" commits loading={busy} disabled={!order.canConfirm} onPress={order.confirm} />
      }
    >
      <ScrollView ref={page} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        {isCart ? (
          <CartPayment order={order} />
        ) : (
          <UploadPrescription form={form} loading={busy} onAdded={() => pageScroll("address")} />
        )}
        <FormDetail
          form={form}
          settings={order.settings.data}
          loading={busy}
          pageScroll={pageScroll}
          onPlaced={place}
        />
        <DeliveryInfo pharmacyId={order.pharmacyId} />
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { gap: 20, padding: 16, paddingBottom: 32 } });
