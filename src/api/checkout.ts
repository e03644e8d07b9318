/*
 * Books, pays for and moves appointments for two checkouts that share their form fields but differ
 * in client and error handling. A request becomes a form through `visitFields` and the builders
 * around it, and is then sent by `book` for the consultation checkout or by `submit` for the
 * patient-details one. Creating, paying again and completing also pass through `withAppointment`,
 * which rejects a reply without an appointment, while the two reschedules return the settled reply
 * as it is. The tests fix the order of the fields, so the order of the spreads matters.
 */
import type { CreateAppointmentResponse } from "@/model/booking";
import type { ServerId } from "@/model/flags";
import { SERVER_DATE_FORMAT } from "@/services/constants";
import { convertToPakistanTime } from "@/services/dates/zones";

import { BASE_URL_VERSION_FIVE, BASE_URL_VERSION_FOUR, NEW_BASE_URL } from "./core/bases";
import { apiClientV3, apiClientV4 } from "./core/clients";
import { Refusal } from "./core/failures";
import type { Token } from "./core/headers";
import { performPostRequestWithTokenInHeaders } from "./core/requestHelpers";
import { unlessRefused, needsStatus } from "./core/settle";
import { bit, form, whenSet, type Fields } from "./core/wire";

/** Who sees which doctor, where and when. */
export interface VisitRequest {
  token: Token;
  userId: ServerId | undefined;
  patientId: ServerId | undefined;
  doctorId: ServerId | undefined;
  hospitalId: ServerId | undefined;
  /** In device time. */
  startTime: string;
  duration: string | number;
  name: string;
  email: string | undefined;
  mobile: string;
  /** Ids of the lab test types booked with the visit. */
  testTypes?: ServerId[] | null;
}

interface PaymentChoice {
  /**
   * Left out and `false` differ: the forms that default it send an empty text for the first and
   * `false` for the second.
   */
  walletUsage?: boolean;
  /** A method's key, or "cash" or "online" from the patient-details checkout. */
  paymentMethod?: string;
}

export interface CreateAppointmentRequest extends VisitRequest, PaymentChoice {
  platform: string;
  appVersion: string;
  /**
   * Sent through `bit`, so leaving it out gives 0.
   */
  isDiscountedAppointment?: boolean;
  /** The appointment that an earlier attempt of the same checkout created. */
  appointmentId?: ServerId;
  /** `potentialProcedure` is sent only when this is set. */
  showProcedureDetail?: boolean;
  potentialProcedure?: string;
}

/**
 * Intersected with a request to make the id compulsory, where `CreateAppointmentRequest` has it as
 * optional.
 */
type Existing = { appointmentId: ServerId };

const CREATE_APPOINTMENT = "patient/create_appointment";
/**
 * The same path does two jobs. Under version 4 it changes the payment and takes the id as
 * `appt_id`, while under version 3 it reschedules and takes it as `appointment_id`.
 */
const UPDATE_APPOINTMENT = "patient/update_appointment";

/**
 * The one place where a visit gets the server's names, such as `prov_id` for the doctor and
 * `subs_id` for the hospital. The start time is converted here, so callers must pass device time
 * and not convert it themselves.
 */
const visitFields = (visit: VisitRequest) => ({
  user_id: visit.userId,
  patient_id: visit.patientId,
  prov_id: visit.doctorId,
  subs_id: visit.hospitalId,
  start_time: convertToPakistanTime(visit.startTime, SERVER_DATE_FORMAT),
  duration: visit.duration,
  email: visit.email ?? "",
  mobile: visit.mobile,
  name: visit.name,
});

/**
 * `["A", "B"]` goes as "A,B". Without a list the join gives `undefined`, and `whenSet` then leaves
 * the field out.
 */
const testTypeFields = ({ testTypes }: Pick<VisitRequest, "testTypes">) =>
  whenSet({ dazizida_test_types: testTypes?.join(",") });

/**
 * On a first attempt `appt_id` is empty, and a repeated one names the appointment it already has.
 * `walletUsage` uses `??` so that `false` is kept. The optional fields are spread after the fixed
 * ones, so one with the same key would replace the fixed value.
 */
const createForm = (request: CreateAppointmentRequest, optionalFields: Fields) =>
  form({
    ...visitFields(request),
    platform: request.platform,
    is_discounted_appointment: bit(request.isDiscountedAppointment),
    appt_id: request.appointmentId || "",
    app_version: request.appVersion,
    wallet_usage: request.walletUsage ?? "",
    payment_method: request.paymentMethod ?? "",
    new_booking_funnel: true,
    ...optionalFields,
    ...testTypeFields(request),
  });

/**
 * Shared by the reschedules of both checkouts, so a change here affects both. It carries no
 * payment fields.
 */
const rescheduleForm = (request: VisitRequest & Existing) =>
  form({ appointment_id: request.appointmentId, ...visitFields(request), ...testTypeFields(request) });

/** What has been booked is in the reply. One without an appointment neither confirms nor refuses. */
async function withAppointment(request: Promise<CreateAppointmentResponse>) {
  // A request that has already failed rejects here with its own error, so the check below sees
  // only settled replies.
  const reply = await request;
  const { appo } = reply;
  if (!appo) throw new Refusal(undefined, reply.message);
  // Putting the checked `appo` back narrows its type, so callers need not test for it again.
  return { ...reply, appo };
}

// The consultation checkout.

const book = (path: string, body: FormData, token: Token) =>
  withAppointment(
    needsStatus(
      apiClientV4.post<CreateAppointmentResponse>(path, body, { token }),
      "Failed to create appointment. Please try again.",
    ),
  );

/**
 * The procedure goes through `whenSet`, so showing the detail without having a procedure adds no
 * field.
 */
export const createConsultationAppointment = (request: CreateAppointmentRequest) =>
  book(
    CREATE_APPOINTMENT,
    createForm(request, whenSet({ potential_procedure: request.showProcedureDetail && request.potentialProcedure })),
    request.token,
  );

/** Tries another way to pay for the appointment that this checkout created. */
export const updateConsultationAppointment = (request: VisitRequest & PaymentChoice & Existing) =>
  book(
    UPDATE_APPOINTMENT,
    form({
      appt_id: request.appointmentId,
      ...visitFields(request),
      payment_method: request.paymentMethod ?? "",
      wallet_usage: request.walletUsage ?? "",
    }),
    request.token,
  );

/**
 * Returns the reply without asking for `appo`, so callers cannot rely on it being there.
 */
export const rescheduleAppointment = (request: VisitRequest & Existing) =>
  needsStatus(
    apiClientV3.post<CreateAppointmentResponse>(UPDATE_APPOINTMENT, rescheduleForm(request), { token: request.token }),
  );

// The patient-details checkout.

const submit = (url: string, body: FormData, token: Token) =>
  unlessRefused(performPostRequestWithTokenInHeaders<CreateAppointmentResponse>(url, body, token));

/**
 * Unlike the consultation checkout, this sends an empty `potential_procedure` when the detail is
 * shown but no procedure is given. When the flag is not set, the spread adds nothing.
 */
export const createAppointment = (request: CreateAppointmentRequest & { sourceFrom?: string | null }) =>
  withAppointment(
    submit(
      BASE_URL_VERSION_FOUR + CREATE_APPOINTMENT,
      createForm(request, {
        ...whenSet({ source_from: request.sourceFrom }),
        ...(request.showProcedureDetail && { potential_procedure: request.potentialProcedure ?? "" }),
      }),
      request.token,
    ),
  );

/** Completes a booking that the back end holds as tentative. */
export const tentativeAppointment = (
  request: Pick<VisitRequest, "token" | "patientId" | "testTypes"> & Required<PaymentChoice> & Existing,
) =>
  withAppointment(
    submit(
      `${BASE_URL_VERSION_FIVE}appointment/update`,
      form({
        patient_id: request.patientId,
        appt_id: request.appointmentId,
        wallet_usage: request.walletUsage,
        payment_method: request.paymentMethod,
        ...testTypeFields(request),
      }),
      request.token,
    ),
  );

/** Reschedules. */
export const updateAppointment = (request: VisitRequest & Existing) =>
  submit(NEW_BASE_URL + UPDATE_APPOINTMENT, rescheduleForm(request), request.token);
