import type { ApiResponseEnvelope } from "@/model/envelope";
import { type ServerFlag, type ServerId, isSet } from "@/model/flags";
import type { PaymentType } from "@/model/lab";
import type { PlacedOrder } from "@/model/sentOrder";

import { BASE_URL_VERSION_SIX } from "./core/bases";
import { apiClientV6 } from "./core/clients";
import { sendDirect } from "./core/direct";
import { Refusal } from "./core/failures";
import type { Token } from "./core/headers";
import { needsStatus } from "./core/settle";
import { bit, form } from "./core/wire";
import { finalizeOrder } from "./orders";

/** Whom a lab order is for, and where the sample is taken. */
export interface LabVisit {
  patientId: ServerId;
  name: string;
  phone: string;
  /** In years, or empty. */
  age: string;
  cityId: ServerId | undefined;
  homeSample: boolean;
  /** The user allows the reports to be kept in the app. */
  consent: boolean;
}

export interface LabBookingRequest extends LabVisit {
  labId: ServerId;
  tests: ServerId[];
  testBundles: ServerId[];
  paymentType: PaymentType;
  useWallet: boolean;
}

interface BookingData {
  orderId?: ServerId;
  order_id?: ServerId;
  is_paid?: ServerFlag;
  payment_link?: string | null;
}

const PATH = "/orders/lab-booking";

const bookingForm = (request: LabBookingRequest, method?: { payment_method: string }) =>
  form({
    patient_id: request.patientId,
    city_id: request.cityId ?? "",
    lab_id: request.labId,
    name: request.name,
    number: request.phone,
    visit_preference: request.homeSample ? "HOME" : "LAB",
    age: request.age,
    payment_type: request.paymentType,
    ...method,
    use_wallet: bit(request.useWallet),
    mr_consent: bit(request.consent),
    "testBundles[]": request.testBundles,
    "tests[]": request.tests,
  });

async function orderIn(request: Promise<ApiResponseEnvelope<BookingData>>): Promise<PlacedOrder> {
  const { data } = await needsStatus(request);
  const orderId = data?.orderId ?? data?.order_id;
  if (!orderId) throw new Refusal(undefined);
  return { orderId, isPaid: isSet(data?.is_paid), paymentLink: data?.payment_link ?? undefined };
}

/** Leaves the choice of an online method to the gateway. */
export const labBooking = (token: Token, request: LabBookingRequest) =>
  orderIn(sendDirect({ method: "POST", url: BASE_URL_VERSION_SIX + PATH, token, body: bookingForm(request) }));

export const bookLab = (token: Token, request: LabBookingRequest, paymentMethod: string) =>
  orderIn(apiClientV6.post(PATH, bookingForm(request, { payment_method: paymentMethod }), { token }));

export const labPlaceOrderfinalize = (token: Token, orderId: ServerId, visit: LabVisit) =>
  finalizeOrder(
    orderId,
    {
      name: visit.name,
      city_id: visit.cityId ?? "",
      phone: visit.phone,
      patient_id: visit.patientId,
      age: visit.age,
      visit_preference: bit(visit.homeSample),
      mr_consent: bit(visit.consent),
    },
    token,
  );
