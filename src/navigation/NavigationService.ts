import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  StackActions,
} from "@react-navigation/native";

import { isSameId } from "@/model/flags";
import { encodable, plainWord } from "@/services/addresses/plainWord";
import { runningCall } from "@/services/consultations/videoCalls";
import { closeRoutes } from "@foundation/stacks/closeRoutes";
import { showAlert } from "@platform/alerts";
import { log } from "@platform/log";

import type { ParamsArgument, RootStackParams, RouteName } from "./routeParams";

export const navigationRef = createNavigationContainerRef<RootStackParams>();

/** True from the container's ready report until the router goes away. */
export const isReadyRef = { current: false };

/** For `closeRoutes`. */
export const rootStack = { getState: navigationRef.getRootState, dispatch: navigationRef.dispatch };

/** A route named by something the compiler cannot check, such as a link. */
export interface Destination {
  name: string;
  params?: object;
}

const CALL_ROUTES = new Set(["VideoConsultation", "CallStack"]);

/** Whether a call can run in this route of the root stack. */
export const holdsCall = ({ name }: { name: string }) => CALL_ROUTES.has(name);

const idIn = (params: object = {}) => plainWord("appointmentId" in params ? params.appointmentId : undefined);

/** Closes what has been opened over the running call. */
export function returnToCall() {
  closeRoutes(rootStack, (_, position, routes) => position > routes.findLastIndex(holdsCall));
}

/** Puts what follows a call in its screen's place, and so beneath whatever has been opened over it. */
export function replaceCall({ name, params }: Destination) {
  if (!isReadyRef.current) return;
  const call = navigationRef.getRootState()?.routes.findLast(holdsCall);
  if (!call) return openDestination({ name, params });
  // A doctor who calls again may have interrupted the rating of the first call, which is returned to.
  const open = holdsCall({ name }) ? StackActions.replace : StackActions.popTo;
  navigationRef.dispatch({ ...open(name, params), source: call.key });
}

/** A request made before the container is ready is dropped. During a call, none opens another. */
export function openDestination({ name, params }: Destination) {
  if (!isReadyRef.current || !navigationRef.isReady()) return;
  const call = runningCall();
  if (!call || !holdsCall({ name })) return navigationRef.dispatch(CommonActions.navigate(name, params));

  returnToCall();
  const id = idIn(params);
  if (id && !isSameId(id, call.appointmentId))
    showAlert({ title: "You are in a call", message: "Please end it before you join another one." });
}

export function navigate<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
  openDestination({ name, params });
}

/**
 * Lets work navigate that goes on after its own screen has closed, such as the look-up of a payment. It does so from the screen
 * in view now, and so beneath whatever the user opens over that one. `isOpen` tells whether the user has closed it since.
 */
export function screenInView() {
  const source = navigationRef.getCurrentRoute()?.key;
  const key = navigationRef.getRootState()?.routes.at(-1)?.key ?? "";
  const dispatch = (action: NavigationAction) => navigationRef.dispatch({ ...action, source });
  const getState = () => navigationRef.getRootState() ?? { routes: [] };
  return { navigation: { dispatch, canGoBack: navigationRef.canGoBack, getState }, route: { key } };
}

/** Signs in over the screen on show, which stays as it is and is returned to. */
export function signInAgain() {
  if (navigationRef.getRootState()?.routes.at(-1)?.name === "Auth") return;
  const { name } = navigationRef.getCurrentRoute() ?? {};
  if (name) navigate("Auth", { goSomeWhere: name, destination: "beneath" });
}

type AppointmentId = string | number;

/** A push's data, an appointment or a list row: each names the appointment differently. */
interface Consultation {
  appt_id?: AppointmentId | null;
  appointment_id?: AppointmentId | null;
  AppoId?: AppointmentId | null;
  patient_consultation_hash?: string | null;
  video_consultation_link?: string | null;
  type?: string;
}

export function joinVideoConsultation(appointment: Consultation | AppointmentId | null | undefined) {
  const record = typeof appointment === "object" ? (appointment ?? {}) : { appt_id: appointment };
  const id = plainWord(record.appt_id ?? record.appointment_id ?? record.AppoId);
  if (!id || id === "0") return log.error("joinVideoConsultation: No appointment ID found in appointment object");

  try {
    const hash = /\/vc\/([^/]+)$/.exec(record.patient_consultation_hash ?? "")?.[1];
    navigate("VideoConsultation", {
      appointmentId: id,
      videoConsultationHash: encodable(hash ?? record.video_consultation_link) || undefined,
      skipSetup: record.type === "instant_call_patient",
    });
  } catch (error) {
    log.error("Error joining video consultation:", error);
  }
}
