import {
  createConsultationAppointment,
  rescheduleAppointment,
  updateConsultationAppointment,
  type CreateAppointmentRequest,
} from "@/api/checkout";
import { failureText } from "@/api/core/failures";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { CreateAppointmentResponse } from "@/model/booking";
import type { ServerId } from "@/model/flags";
import type { PaymentMethodKey } from "@/model/payment";
import { NavigateTo, ReplaceScreen } from "@/navigation/NavigationHelpers";
import type { AppNavigation } from "@/navigation/routeParams";
import { storeWalletBalance } from "@/services/account/storeWalletBalance";
import { PAYMENT_CASH } from "@/services/constants";
import { payableFee } from "@/services/doctors/fees";
import { familyPhoneOf } from "@/services/people/phone";
import { useAppDispatch, useUser } from "@/state/hooks";
import { updateBookedAppointmentDetails, type BookingInfo } from "@/state/slices/booking";
import { bookVisitOnce } from "@/widgets/booking/bookVisitOnce";
import { moveVisit } from "@/widgets/booking/moveVisit";
import type { PatientChoiceState } from "@/widgets/checkout/patient/usePatientChoice";
import { withWallet } from "@/widgets/gateway/gatewayAddress";
import { useAction } from "@foundation/loading/useAction";
import { deviceInfo } from "@platform/deviceInfo";

import { confirmTerms } from "../currentTerms";
import { tellBooked, tellRescheduled } from "../tellBooked";
import { logScreen, methodLabel } from "./checkoutEvents";

export interface BookingChoices {
  paymentMethod: PaymentMethodKey;
  walletUsage: boolean;
  forSurgery: boolean;
}

const showFailure = (failure: unknown) =>
  HVBaseComponent.renderErrorToast(failureText(failure, "Something went wrong. Please try again."));

interface Checkout {
  navigation: AppNavigation;
  booking: BookingInfo;
  patients: PatientChoiceState;
}

/** Nothing is left to pay ahead. */
const isComplete = ({ move_to_payment, payment_url }: CreateAppointmentResponse) => !move_to_payment || !payment_url;

/** Books or moves the appointment, and leads on to its payment or its confirmation. */
export function useConsultationBooking({ navigation, booking, patients }: Checkout) {
  const screen = { navigation };
  const user = useUser();
  const dispatch = useAppDispatch();
  const { doctor, hospital, slot, booked_appointment_details: kept } = booking;
  const startTime = `${slot?.day} ${slot?.slot}`;
  const place = { doctorId: doctor?.worker, hospitalId: hospital?.hospital_id };

  async function describeVisit() {
    const patient = await patients.resolve();
    return {
      token: user.token,
      userId: user.ID,
      patientId: patient?.patient_id ?? "",
      name: patient?.name || patients.ownName,
      email: user.user_email,
      mobile: patient?.phone || patient?.patient_phone || familyPhoneOf(user),
      ...place,
      startTime,
      duration: slot?.duration ?? "",
    };
  }

  function confirmVisit(paymentMethod: PaymentMethodKey, unpaidId?: ServerId) {
    const { fee, app_payable_fee } = hospital ?? {};
    return confirmTerms(user, {
      booking: {
        doc_id: String(place.doctorId),
        hospital_id: String(place.hospitalId),
        fee: fee?.toString(),
        app_payable_fee: app_payable_fee?.toString(),
      },
      unpaidId,
      feeOf: (priced) => (paymentMethod === PAYMENT_CASH ? priced.fee : payableFee(priced)),
      show: ({ fee, app_payable_fee }) =>
        navigation.setParams({ booking: { ...booking, hospital: hospital && { ...hospital, fee, app_payable_fee } } }),
    });
  }

  async function createOrUpdate({ forSurgery, ...payment }: BookingChoices) {
    const request: CreateAppointmentRequest = {
      ...(await describeVisit()),
      ...payment,
      platform: "mobile",
      appVersion: deviceInfo.appVersion,
      showProcedureDetail: forSurgery,
      potentialProcedure: forSurgery ? "surgery" : "",
    };
    const reply = await bookVisitOnce(user, {
      visit: request,
      send: (appointmentId) =>
        appointmentId === undefined
          ? createConsultationAppointment(request)
          : updateConsultationAppointment({ ...request, appointmentId }),
      isComplete,
      confirmTerms: (unpaidId) => confirmVisit(payment.paymentMethod, unpaidId),
      ...(payment.walletUsage && { drawsOn: "wallet_amount" }),
    });
    storeWalletBalance(reply?.wallet_balance, user.token);
    return reply && { ...payment, reply };
  }

  const book = useAction(createOrUpdate, {
    onSuccess(booked) {
      if (!booked) return;
      const { reply, paymentMethod, walletUsage } = booked;
      const { appo, complete_booking, payment_url = "" } = reply;
      tellBooked(complete_booking);
      dispatch(updateBookedAppointmentDetails({ ...appo, startTime, payment_url }));
      if (isComplete(reply)) {
        ReplaceScreen(screen, "PaymentConfirmation", { apptObj: { ...appo, payment_url }, bookingObj: booking });
        return;
      }
      const category = methodLabel(paymentMethod);
      logScreen("Payment Screen", `${category} Pay`, category);
      NavigateTo(screen, "Payment", {
        bookingObj: booking,
        apptObj: appo,
        paymentUrl: withWallet(payment_url, walletUsage),
        previousScreen: "ConsultationConfirmation",
        category,
      });
    },
    onError: showFailure,
    whenClosed: (booked) => booked && tellBooked(booked.reply.complete_booking),
  });

  async function move(appointmentId: ServerId) {
    const { appo } = await moveVisit(user, { ...(await describeVisit()), appointmentId }, rescheduleAppointment);
    const AppoId = String(appointmentId);
    // The store may hold another appointment, which was booked while this reschedule lay beneath.
    return { AppoId, ...(kept?.AppoId === AppoId && kept), ...appo, reschedule: true };
  }

  const reschedule = useAction(move, {
    onSuccess: (apptObj) => ReplaceScreen(screen, "PaymentConfirmation", { apptObj, bookingObj: booking }),
    onError: showFailure,
    whenClosed: tellRescheduled,
  });

  // A screen that is sliding away can still be pressed.
  return {
    busy: book.busy || reschedule.busy,
    book(choices: BookingChoices) {
      if (navigation.isFocused()) book.run(choices);
    },
    reschedule(appointmentId: ServerId | undefined) {
      if (navigation.isFocused() && appointmentId) reschedule.run(appointmentId);
    },
  };
}
