/*
 * Turns a filled-in prescription form into a placed medicine order. The returned action runs
 * `place`, which hands `placeDraftOnce` two steps: `draftWith` makes a draft and fills it with
 * files, and `pharmacyPlaceOrder` places that draft. Once an order id comes back, the form's
 * context is cleared and the outcome carries the move to the success screen. A failure ends as a
 * toast, worded by `fieldProblem` where it finds something.
 */
import { useNavigation } from "@react-navigation/native";
import { use } from "react";

import { failureBody, failureText, mayHaveArrived } from "@/api/core/failures";
import { onCreateDraftOrder, uploadFile } from "@/api/orders";
import { pharmacyPlaceOrder } from "@/api/pharmacy";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { ReplaceScreen } from "@/navigation/NavigationHelpers";
import { AnalyticsManager } from "@/services/analytics/AnalyticsManager";
import { WebEngageEventNames } from "@/services/analytics/WebEngageEventNames";
import { whileUploading } from "@/services/files/whileUploading";
import { placeDraftOnce } from "@/services/orders/placeDraftOnce";
import { useUser } from "@/state/hooks";
import { followOrder, type OrderOutcome } from "@/widgets/orders/placing/followOrder";
import { wantsAnotherOrder } from "@/widgets/orders/placing/wantsAnotherOrder";
import { OrderDetailContext, type PharmacyOrderPayload } from "@/widgets/pharmacy/PharmacyProvider";
import { useAction } from "@foundation/loading/useAction";

/** The first thing that the server has against the phone number, or else the name. */
function fieldProblem(failure: unknown) {
  const fields: unknown = failureBody(failure)?.data;
  // `typeof null` is "object" too, so null needs its own test: `Reflect.get` throws on anything
  // but an object.
  if (typeof fields !== "object" || fields === null) return undefined;
  // A field may hold one message or a list, as `flatMap` opens lists one level deep. With `{
  // phone: ["Too short"], name: "Missing" }` this gives ["Too short", "Missing"], and the phone's
  // wins. An absent field adds undefined, which the search for a string passes over.
  const problems: unknown[] = ["phone", "name"].flatMap((field) => Reflect.get(fields, field));
  return problems.find((problem) => typeof problem === "string");
}

/** Creates a draft, uploads each file to it, and places the order only once all have arrived. */
export function usePrescriptionOrder() {
  const navigation = useNavigation();
  const user = useUser();
  const { token } = user;
  const { clearOrdered } = use(OrderDetailContext);

  async function draftWith({ files, city }: PharmacyOrderPayload) {
    const orderId = await onCreateDraftOrder(undefined, token);
    await whileUploading("Uploading your prescription", async () => {
      // One file at a time: the first upload to fail ends the loop, and the draft's id is not
      // returned.
      for (const file of files) {
        await uploadFile(token, file, orderId);
        AnalyticsManager.logWebEngageEvent(WebEngageEventNames.ATTACHMENT_UPLOADED, { name: file.name, city });
      }
    });
    return orderId;
  }

  async function place(payload: PharmacyOrderPayload): Promise<OrderOutcome | undefined> {
    const { city, patient_name, phone, address, note, files } = payload;
    const order_id = await placeDraftOnce(user, {
      kind: "medicine",
      files,
      terms: [patient_name, phone, city?.id, address, note],
      draft: () =>
        draftWith(payload).catch((failure: unknown) => {
          // The second attempt starts a new draft and uploads every file again. If that fails as
          // well, the failure goes on to the caller.
          if (!mayHaveArrived(failure)) throw failure;
          return draftWith(payload);
        }),
      finalize: (draftId) => pharmacyPlaceOrder(token, payload, draftId),
      wantsAnother: wantsAnotherOrder,
    });
    // Without an id nothing is logged or cleared, so the form keeps what was entered.
    if (!order_id) return undefined;
    AnalyticsManager.logWebEngageEvent(WebEngageEventNames.ORDER_SUBMITTED, { name: patient_name, city });
    // Also when the form has been closed meanwhile, or it would offer the same order again.
    clearOrdered();
    return { leadOn: () => ReplaceScreen({ navigation }, "OrderSuccess", { order_id }) };
  }

  return useAction(place, {
    ...followOrder,
    // Stands after the spread so that it replaces an `onError` from `followOrder`.
    onError: (failure) => HVBaseComponent.renderErrorToast(fieldProblem(failure) ?? failureText(failure)),
  });
}
