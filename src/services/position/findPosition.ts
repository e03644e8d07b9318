import { log } from "@platform/log";
import { checkPermission, requestPermission } from "@platform/permissions";
import { getCurrentPosition, switchLocationOn } from "@platform/position";
import { type Coordinates, PositionError, type PositionOptions } from "@platform/position/types";

import { ask } from "../device/alerts";

/** The permission was not given: this time, for good, because the phone has none, or because asking failed. */
type PermissionProblem = "denied" | "blocked" | "unsupported" | "askingFailed";
type ReadingProblem = PositionError["reason"] | "readingFailed";

export type PositionProblem = PermissionProblem | ReadingProblem;
export type PositionOutcome =
  | { position: Coordinates; problem?: undefined }
  | { position?: undefined; problem: PositionProblem };

export interface PositionRequest extends PositionOptions {
  /** Says why the permission is wanted, before the system asks for it. */
  rationale?: string;
  /** Offers the system's prompt when location is switched off. Refusing it is the problem "servicesOff". */
  offerSwitchOn?: boolean;
  /** The permission is there and the wait for the position begins. */
  onLocating?: () => void;
  /** What to tell the user about each problem. The others pass in silence. */
  alerts?: Partial<Record<PositionProblem, () => void>>;
}

const PERMISSION_PROBLEMS = {
  granted: undefined,
  denied: "denied",
  blocked: "blocked",
  unavailable: "unsupported",
} as const;

const agreesTo = (message: string) => ask({ title: "", message, no: "Cancel", yes: "OK" });

async function askForPermission(rationale: string | undefined): Promise<PermissionProblem | undefined> {
  try {
    const status = await checkPermission("location");
    if (status !== "denied") return PERMISSION_PROBLEMS[status];
    if (rationale && !(await agreesTo(rationale))) return "denied";
    return PERMISSION_PROBLEMS[await requestPermission("location")];
  } catch (error) {
    log.warn("Could not ask for the location permission", error);
    return "askingFailed";
  }
}

/** One reading of the position, without asking for the permission. Never rejects. */
export async function readPosition(request: PositionRequest): Promise<PositionOutcome> {
  const { offerSwitchOn, highAccuracy, timeoutMs, maximumAgeMs } = request;
  try {
    if (offerSwitchOn) await switchLocationOn();
    return { position: await getCurrentPosition({ highAccuracy, timeoutMs, maximumAgeMs }) };
  } catch (error) {
    log.debug("Could not read the position", error);
    return { problem: error instanceof PositionError ? error.reason : "readingFailed" };
  }
}

/** Gets the permission, then the position, and tells the user what stood in the way. Never rejects. */
export async function findPosition(request: PositionRequest): Promise<PositionOutcome> {
  const refusal = await askForPermission(request.rationale);
  if (!refusal) request.onLocating?.();
  const outcome = refusal ? { problem: refusal } : await readPosition(request);
  if (outcome.problem) request.alerts?.[outcome.problem]?.();
  return outcome;
}
