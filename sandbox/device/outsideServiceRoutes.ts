/*
 * Answers for the phone sign-in service and the geocoder out of the simulated world. Sending puts
 * a code in the outbox, and confirming compares the given code with the latest one there for that
 * number, so the outbox is all that links the two calls. A bad number or code comes back as an
 * `error` object with HTTP 200, not as a rejection.
 */
import { parsePhoneNumberFromString } from "libphonenumber-js";

import type { GeocodedAddress } from "@platform/geocoder/types";

import { idTokenFor, latestCode, sendCode } from "../auth/codes";
import type { Api } from "../core/api";
import type { Call } from "../core/call";
import { addressAt, nearestCity } from "../geocoding/routes";

const failure = (code: string, message: string) => ({ error: { code: `auth/${code}`, message } });
/**
 * Gives the number in international form, so "+92 300 0000001" and "+923000000001" lead to the
 * same code. Text that cannot be parsed gives undefined.
 */
const numberOf = (call: Call) => parsePhoneNumberFromString(call.required("phoneNumber"))?.number;
const component = (name: string, type: string) => ({ long_name: name, short_name: name, types: [type, "political"] });

/** Stand-ins for the phone sign-in service and the geocoder. */
export function outsideServiceRoutes(api: Api) {
  api.post("_sandbox/phone-sign-in/send", (call) => {
    const to = numberOf(call);
    if (!to) return failure("invalid-phone-number", "The format of the phone number is incorrect.");
    sendCode(call.world.outbox, to);
    return {};
  });

  api.post("_sandbox/phone-sign-in/confirm", (call) => {
    const to = numberOf(call) ?? "";
    const code = call.required("code");
    return code === latestCode(call.world.outbox, to)
      ? { idToken: idTokenFor({ to, code }) }
      : failure("invalid-verification-code", "The verification code is invalid.");
  });

  api.post("_sandbox/geocoder", (call): GeocodedAddress[] => {
    const [latitude, longitude] = [Number(call.required("latitude")), Number(call.required("longitude"))];
    const city = nearestCity(latitude, longitude);
    return [
      {
        formatted_address: addressAt(latitude, longitude),
        address_components: [component(city.name, "locality"), component("Pakistan", "country")],
      },
    ];
  });
}
