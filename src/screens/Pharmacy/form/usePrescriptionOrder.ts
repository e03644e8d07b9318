import { useNavigation } from "@react-navigation/native";
import { use, useRef } from "react";

import { failureBody, failureText } from "@/api/core/failures";
import { onCreateDraftOrder, uploadFile } from "@/api/orders";
import { pharmacyPlaceOrder } from "@/api/pharmacy";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { ServerId } from "@/model/flags";
import { ReplaceScreen } from "@/navigation/NavigationHelpers";
import { AnalyticsManager } from "@/services/analytics/AnalyticsManager";
import { WebEngageEventNames } from "@/services/analytics/WebEngageEventNames";
import { whileUploading } from "@/services/files/whileUploading";
import { useToken } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";
import type { PickedFile } from "@platform/pickers/types";

import { EMPTY_STATE, OrderDetailContext, type PharmacyOrderPayload } from "../PharmacyProvider";

/** The first thing that the server has against the phone number, or else the name. */
function fieldProblem(failure: unknown) {
  const fields: unknown = failureBody(failure)?.data;
  if (typeof fields !== "object" || fields === null) return undefined;
  const problems: unknown[] = ["phone", "name"].flatMap((field) => Reflect.get(fields, field));
  return problems.find((problem) => typeof problem === "string");
}

/** Creates a draft, uploads each file to it, and places the order only once all have arrived. */
export function usePrescriptionOrder() {
  const navigation = useNavigation();
  const token = useToken();
  const { updateData } = use(OrderDetailContext);

  // Trying the last step again on the same draft cannot place a second order, even if only its reply was lost.
  const uploaded = useRef<{ files: PickedFile[]; orderId: ServerId }>(undefined);

  async function draftWith({ files, city }: PharmacyOrderPayload) {
    if (uploaded.current?.files === files) return uploaded.current.orderId;
    const orderId = await onCreateDraftOrder(undefined, token);
    await whileUploading("Uploading your prescription", async () => {
      for (const file of files) {
        await uploadFile(token, file, orderId);
        AnalyticsManager.logWebEngageEvent(WebEngageEventNames.ATTACHMENT_UPLOADED, { name: file.name, city });
      }
    });
    uploaded.current = { files, orderId };
    return orderId;
  }

  async function place(payload: PharmacyOrderPayload) {
    const { city, patient_name } = payload;
    const orderId = await draftWith(payload);
    await pharmacyPlaceOrder(token, payload, orderId);
    AnalyticsManager.logWebEngageEvent(WebEngageEventNames.ORDER_SUBMITTED, { name: patient_name, city });
    // Also when a push has closed the form meanwhile, or it would offer the same order again.
    updateData(EMPTY_STATE);
    return orderId;
  }

  return useAction(place, {
    onSuccess: (order_id) => ReplaceScreen({ navigation }, "OrderSuccess", { order_id }),
    onError: (failure) => HVBaseComponent.renderErrorToast(fieldProblem(failure) ?? failureText(failure)),
  });
}
