/*
 * Keeps the device's position, the permission and the last error in one state object. On mount the
 * permission is checked, and a position is read if it is granted. A request from the user goes
 * through findPosition with alerts instead, but both ways end in track, which turns the outcome
 * into state and into a yes or no for the caller.
 */
import { useState } from "react";

import { HVBaseComponent } from "@/components/HVBaseComponent";
import { androidLocationServiceDisabled } from "@/services/device/alerts";
import {
  findPosition,
  type PositionOutcome,
  type PositionProblem,
  readPosition,
} from "@/services/position/findPosition";
import { useOnMount } from "@foundation/hooks/useOnMount";
import { showAlert } from "@platform/alerts";
import { checkPermission, openAppSettings } from "@platform/permissions";
import type { PermissionStatus } from "@platform/permissions/types";

/**
 * The coordinates are kept as strings and stay undefined until a first reading succeeds.
 */
interface DeviceLocation {
  latitude?: string;
  longitude?: string;
  isLoading: boolean;
  /** Why there is no position. */
  error?: string;
  permissionStatus?: PermissionStatus;
}

/**
 * What a failure changes in the state. It has no coordinates, so merging it leaves the known ones
 * alone.
 */
type Setback = Pick<DeviceLocation, "error" | "permissionStatus">;

/**
 * The state that follows each problem of a reading or request. Where the permission was there but
 * the reading failed, the status stays "granted". askingFailed sets no status, so the previous one
 * remains.
 */
const SETBACKS: Record<PositionProblem, Setback> = {
  denied: { error: "Location permission denied", permissionStatus: "denied" },
  blocked: { error: "Location permission is blocked", permissionStatus: "blocked" },
  unsupported: { error: "Location permission not available on this platform", permissionStatus: "unavailable" },
  askingFailed: { error: "Failed to request location permission" },
  permission: { error: "Location permission not granted", permissionStatus: "denied" },
  servicesOff: { error: "Location unavailable", permissionStatus: "granted" },
  unavailable: { error: "Location unavailable", permissionStatus: "granted" },
  timeout: { error: "Location request timeout", permissionStatus: "granted" },
  readingFailed: { error: "Failed to get location", permissionStatus: "granted" },
};

/**
 * The state after a mere check, before anything is asked. A "denied" here carries no error, unlike
 * the same answer to a request.
 */
const FOUND_AT_CHECK: Record<PermissionStatus | "failed", Setback> = {
  granted: { permissionStatus: "granted" },
  denied: { permissionStatus: "denied" },
  blocked: { error: "Location permission is blocked. Please enable it in Settings.", permissionStatus: "blocked" },
  unavailable: SETBACKS.unsupported,
  failed: { error: "Failed to check location permission", permissionStatus: "denied" },
};

const sayNoPosition = () => HVBaseComponent.renderErrorToast("We could not find your location. Please try again.");

/**
 * Passed along by requestLocation alone, so the reading on mount hands over no alerts.
 */
const NO_POSITION_ALERTS = {
  servicesOff: androidLocationServiceDisabled,
  unavailable: sayNoPosition,
  timeout: sayNoPosition,
  readingFailed: sayNoPosition,
};

const READING = { highAccuracy: true, timeoutMs: 15_000, maximumAgeMs: 10_000 };
const RECHECK_DELAY_MS = 1000;

/** The device's position for the near-me filter. It is read ahead when the permission is already there. */
export function useLocation() {
  const [location, setLocation] = useState<DeviceLocation>({ isLoading: false });
  // Merges into the current state rather than the rendered one, so a check and a request that
  // overlap do not undo each other's fields.
  const change = (changes: Partial<DeviceLocation>) => setLocation((current) => ({ ...current, ...changes }));

  /** A failed reading keeps the coordinates of an earlier one. */
  async function track(finding: Promise<PositionOutcome>) {
    change({ isLoading: true, error: undefined });
    const { position, problem } = await finding;
    const result: Partial<DeviceLocation> = position
      ? { latitude: String(position.latitude), longitude: String(position.longitude), permissionStatus: "granted" }
      : SETBACKS[problem];
    change({ ...result, isLoading: false });
    // Callers rely on this answer: useDoctorFilters turns the near-me filter on only after true.
    return position !== undefined;
  }

  const getCurrentLocation = () => track(readPosition(READING));

  async function checkLocationPermission() {
    // A check that throws becomes the "failed" key, so the lookup below still finds an entry.
    const status = await checkPermission("location").catch(() => "failed" as const);
    change(FOUND_AT_CHECK[status]);
    if (status === "granted") await getCurrentLocation();
  }

  // The recheck is timed from the moment openAppSettings resolves. If the permission is granted by
  // then, it also reads the position.
  async function openSettings() {
    await openAppSettings();
    setTimeout(() => void checkLocationPermission(), RECHECK_DELAY_MS);
  }

  const blocked = () =>
    showAlert({
      title: "Location Permission Required",
      message: 'Location permission is required for "Doctors Near Me" feature. Please enable it in Settings.',
      buttons: [
        { text: "Cancel", style: "cancel" },
        { text: "Open Settings", onPress: () => void openSettings() },
      ],
    });

  /** Says whether there is a position. The user is told what stood in the way, unless it was their own refusal. */
  const requestLocation = () => track(findPosition({ ...READING, alerts: { ...NO_POSITION_ALERTS, blocked } }));

  useOnMount(() => void checkLocationPermission());

  return { location, requestLocation, getCurrentLocation, checkLocationPermission };
}
