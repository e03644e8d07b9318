/*
 * Gathers what a lab order needs before it is placed: the patient, the service mode and the picked
 * files. From there handleProceed takes one of two ways. With byPrescription the order is placed
 * right here through quickBooking, and the confirmation then takes this screen's place. Otherwise
 * nothing is ordered yet, and the choices are handed on to the payment screen.
 */
import { useState } from "react";

import { Refusal } from "@/api/core/failures";
import type { AppNavigation } from "@/navigation/routeParams";
import { FbEvents } from "@/services/analytics/FbEvents";
import { useSelectedLocation, useUser } from "@/state/hooks";
import { useOnMount } from "@foundation/hooks/useOnMount";
import type { PickedFile } from "@platform/pickers/types";

import { useLabCart } from "../cart/useLabCart";
import { shouldBlockCap } from "../ordering/orderCap";
import { visitOf } from "../ordering/patientFacts";
import { placePrescriptionOrder } from "../ordering/placeOrder";
import { useCappedOrder } from "../ordering/useCappedOrder";
import type { ServiceMode } from "../params";
import { useLabPatient } from "./useLabPatient";

export function useConfirmLabTest(navigation: AppNavigation, byPrescription: boolean) {
  const user = useUser();
  const location = useSelectedLocation();
  const labCart = useLabCart();
  // What is put into the cart above this screen may be another lab's, and the prescription is not for that one.
  const [chosenLab] = useState(labCart.lab);
  const cart = byPrescription ? { ...labCart, lab: chosenLab } : labCart;
  const choice = useLabPatient();
  const [serviceMode, setServiceMode] = useState<ServiceMode>("LAB_VISIT");
  const [files, setFiles] = useState<PickedFile[]>([]);
  const { patient } = choice;

  useOnMount(() => {
    if (cart.items.length > 0) FbEvents.addToCart(cart.totals.discounted, "lab_test", cart.items.length);
  });

  const quickBooking = useCappedOrder({
    patient,
    fallbackMessage: "Could not start the order.",
    // Builds the visit first, since the order is placed with it. A missing order id ends in
    // undefined, so there is no leadOn and the screen stays.
    async place(number) {
      if (!patient) throw new Refusal(undefined, "No patient selected.");
      const visit = await visitOf(patient, serviceMode, location, number);
      const orderId = await placePrescriptionOrder(user, cart.lab, visit, files);
      if (!orderId) return undefined;
      // Replaces this screen, so that going back does not lead to a form whose order is already
      // placed. The id also serves as the discount code: 57 is passed on as "57".
      const leadOn = () =>
        navigation.replace("LabTestBookSuccessFullyRedesigned", {
          orderId,
          isUploadPrescription: true,
          lab: { name: cart.lab?.name ?? "Lab" },
          discountCode: String(orderId),
        });
      return { leadOn };
    },
  });

  function handleProceed() {
    if (byPrescription) quickBooking.proceed(shouldBlockCap(patient, cart.lab));
    else
      navigation.navigate("LabPaymentRedesigned", {
        patient,
        serviceMode,
        prescriptions: files,
        isUploadPrescription: false,
      });
  }

  // Files are required only by prescription; for a cart of tests the patient is enough.
  const canProceed = patient !== undefined && (!byPrescription || files.length > 0);
  return { cart, choice, serviceMode, setServiceMode, files, setFiles, quickBooking, canProceed, handleProceed };
}
