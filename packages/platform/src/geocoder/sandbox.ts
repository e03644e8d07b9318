/*
 * Passes the position to the sandbox's geocoder and returns its answer.
 */
import { askSandbox } from "../sandbox/askSandbox";
import type { ReverseGeocode } from "./types";

export const reverseGeocode: ReverseGeocode = (position) => askSandbox("geocoder", position);
