import { useState } from "react";

import { getPharmacySettings } from "@/api/pharmacy";
import { toastFailure } from "@/components/feedback/toastFailure";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { ServerId } from "@/model/flags";
import { HOUSE_PHARMACY_ID, pharmacyOf } from "@/model/medicine";
import { useAppSelector, useUser } from "@/state/hooks";
import { useLeaveOnceEmpty } from "@/widgets/orders/placing/useLeaveOnceEmpty";
import { useLoad } from "@foundation/loading/useLoad";
import { useBlockBackWhile } from "@foundation/screen/useBlockBackWhile";

import { type FormSection, NO_PRESCRIPTION, firstProblem, validateForm, validateMedicineBooking } from "./orderRules";
import { type PaymentChoice, billOf } from "./payment";
import { useCartBooking } from "./useCartBooking";
import { useOrderDetailsForm } from "./useOrderDetailsForm";
import { usePrescriptionOrder } from "./usePrescriptionOrder";

/** The order form's state. `scrollTo` is told where the first problem of an incomplete form lies. */
export function usePharmacyOrder(isCart: boolean, scrollTo: (section: FormSection) => void) {
  const user = useUser();
  const cart = useAppSelector((state) => state.cart);
  // Kept from the opening: the cart forgets this patient if their order is paid on another screen meanwhile.
  const [earlierPatient] = useState(cart.orderedFor);
  const form = useOrderDetailsForm(isCart ? earlierPatient : undefined);
  const prescription = usePrescriptionOrder();
  const [chosen, setChosen] = useState<{ cityId: ServerId; choice: PaymentChoice }>();

  // A prescription's order names no pharmacy, whichever one's page or cart was open before.
  const pharmacyId = isCart ? pharmacyOf(cart.items) : HOUSE_PHARMACY_ID;
  const cityId = form.payload.city?.id ?? "";
  const settings = useLoad(() => getPharmacySettings(pharmacyId, cityId, user.token), [pharmacyId, cityId], {
    enabled: cityId !== "",
    onError: toastFailure,
  });
  const booking = useCartBooking((renewed) => settings.update(() => renewed));
  // Another city may offer other ways to pay.
  const choice = chosen?.cityId === cityId ? chosen.choice : undefined;
  const choose = (payment: PaymentChoice) => setChosen({ cityId, choice: payment });
  const bill = settings.data && billOf(cart.total, settings.data, user, choice);

  const busy = booking.busy || prescription.busy;
  useBlockBackWhile(busy);
  useLeaveOnceEmpty(isCart && cart.items.length === 0, busy);

  function confirm() {
    const errors = isCart ? validateMedicineBooking(form.payload, cart.items) : validateForm(form.payload);
    form.setErrors(errors);
    const problem = firstProblem(errors, isCart);
    if (problem) scrollTo(problem);

    if (problem === "top") HVBaseComponent.renderErrorToast(errors._cart ?? NO_PRESCRIPTION);
    if (problem) return;
    if (!isCart) prescription.run(form.payload);
    else if (bill) booking.run(form.payload, bill);
  }

  // Without the pharmacy's settings the patient has not seen what a cart costs.
  const awaitsBill = isCart && cityId !== "" && !bill;
  const canConfirm = !busy && !awaitsBill && !form.findingCity;
  return { form, cart, pharmacyId, settings, bill, choose, busy, confirm, canConfirm };
}

export type PharmacyOrderState = ReturnType<typeof usePharmacyOrder>;
