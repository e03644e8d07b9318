/*
 * Wraps the placing of a lab order so that a cap refusal leads to a sheet asking for another
 * number, instead of ending the attempt. Every attempt goes through the one action: first without
 * a number, then from the sheet with the one typed in. Its busy state blocks going back and shows
 * on the sheet. The caller renders the returned sheet and starts the order with `proceed`.
 */
import { useState } from "react";

import { failureText } from "@/api/core/failures";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { PatientRecord } from "@/model/patient";
import { PAKISTAN_CALLING_CODE } from "@/services/people/phone";
import { validationForLocalAndInternationalNumber } from "@/services/people/phoneValidation";
import { useAppSelector } from "@/state/hooks";
import { followOrder, type OrderOutcome } from "@/widgets/orders/placing/followOrder";
import { useAction } from "@foundation/loading/useAction";
import { useBlockBackWhile } from "@foundation/screen/useBlockBackWhile";

import { DazizidaCapSheet } from "./DazizidaCapSheet";
import { extractOrderLimitInfo, findCappedNumberMessage } from "./orderCap";

interface Options {
  patient: PatientRecord | undefined;
  /** Places the order, under `number` when the patient's own has reached the cap. */
  place: (number?: string) => Promise<OrderOutcome | undefined>;
  /**
   * Handed to `describe` along with the failure, for the toast.
   */
  fallbackMessage: string;
  /** Words a failure that is not the cap's. */
  describe?: typeof failureText;
}

/** Places a lab order, and asks for another mobile number when the partner lab's cap stands in the way. */
export function useCappedOrder({ patient, place, fallbackMessage, describe = failureText }: Options) {
  const patients = useAppSelector((state) => state.labTestReducer.patientList);
  const [visible, setVisible] = useState(false);
  const [message, setMessage] = useState("");
  const [error, setError] = useState<string>();

  // Without an argument, as from `proceed`, the text is the one stored on the patient; after a
  // refusal it is the one in the failure.
  function openCapSheet(text = patient?.dazizida_lab_order_limit_message ?? "") {
    setMessage(text);
    setVisible(true);
  }

  const order = useAction(place, {
    ...followOrder,
    // Replaces the handler spread in above, so it has to call that one itself. The sheet is closed
    // first.
    onSuccess(placed) {
      setVisible(false);
      followOrder.onSuccess(placed);
    },
    onError(failure) {
      const cap = extractOrderLimitInfo(failure);
      // A failure other than the cap's, or one that comes after the checkout has closed, becomes a
      // toast, since a closed screen can show no sheet. A cap refusal opens the sheet, or becomes
      // the field's error if the sheet is already open.
      if (!cap || order.hasClosed()) HVBaseComponent.renderErrorToast(describe(failure, fallbackMessage));
      else if (visible) setError(cap.message);
      else openCapSheet(cap.message);
    },
  });
  useBlockBackWhile(order.busy);

  function handleCapSheetSubmit(number: string) {
    if (!validationForLocalAndInternationalNumber(PAKISTAN_CALLING_CODE, number))
      return setError("Please enter a valid mobile number.");
    // Undefined lets the number through. An empty string still refuses it and borrows the sheet's
    // message, hence the comparison with undefined and the `||` below.
    const refusal = findCappedNumberMessage(number, patients);
    if (refusal !== undefined) return setError(refusal || message);
    // Clears the last refusal so that it does not stand beside the new attempt.
    setError(undefined);
    order.run(number);
  }

  return {
    busy: order.busy,
    /** With `isCapped` nothing is sent before there is another number. */
    proceed: (isCapped: boolean) => (isCapped ? openCapSheet() : order.run()),
    sheet: (
      <DazizidaCapSheet
        visible={visible}
        alert={patient?.dazizida_lab_order_limit_alert}
        message={message}
        error={error}
        loading={order.busy}
        onEdit={() => setError(undefined)}
        onSubmit={handleCapSheetSubmit}
        onClose={() => setVisible(false)}
      />
    ),
  };
}
