import type { BookingObject } from "@/model/booking";
import type { ServerId } from "@/model/flags";
import type { HealthPlanCompany } from "@/model/healthPlan";
import type { SelectedLocation } from "@/model/location";
import type { PharmacyOption } from "@/model/pharmacy";
import type { ConsentText, UserRecord } from "@/model/user";
import type { Destination } from "@/navigation/NavigationService";
import type { PhoneConfirmation } from "@platform/phoneSignIn/types";

export interface AuthRouteParams {
  /** Where sign-in continues: a target's name, or true for the booking in `bookingObj`. */
  goSomeWhere?: string | boolean;
  /** The screen that asked for sign-in, which continues there whatever `goSomeWhere` says. One beneath stays as it is. */
  destination?: Destination | "beneath";
  bookingObj?: BookingObject | null;
  appointmentId?: ServerId;
  appointmentHash?: ServerId;
  doctorId?: ServerId;
  hospitalId?: ServerId;
  videoConsultationHash?: string;
  options?: readonly PharmacyOption[];
  /** What the target opens with. */
  params?: object;
  shouldInsuranceChecked?: boolean;
}

/** What the phone check hands to the verification step, laid over the params of `Auth`. */
export interface AuthScreenParams extends AuthRouteParams {
  number: string;
  countryCode: string;
  /** True when the number has no account yet. */
  existingAccount: boolean;
  passwordSet: boolean;
  /** Given when the phone sign-in service has sent the code. */
  firebaseAuthResult?: PhoneConfirmation;
  idToken?: string;
  userReferenceCode?: string;
  isInsuranceChecked?: boolean;
  voiceOtpEnabled?: boolean;
  consultationHash?: string;
  termsAndConditions?: ConsentText;
}

export interface CompleteUserProfileParams {
  user?: UserRecord | null;
  goSomeWhere?: string;
  /** Shows the health-plan form instead of the profile form. */
  isInsuranceChecked?: boolean;
  data?: HealthPlanCompany[];
  appointmentId?: ServerId;
}

declare module "@/navigation/routeParams" {
  interface RouteParams {
    Auth: AuthRouteParams | undefined;
    CheckPhoneNumber: AuthRouteParams | undefined;
    AuthScreen: AuthScreenParams;
    InsuranceConnect: { location?: SelectedLocation | null } | undefined;
    CompleteUserProfile: CompleteUserProfileParams | undefined;
  }
}
