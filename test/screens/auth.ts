/*
 * Opens the sign-in screens, the insurance offer and the profile form. AuthScreen and
 * CompleteUserProfile each come up twice, and in both pairs one param decides which step or
 * section is expected, so a variant keeps the titles apart.
 */
import { ACCOUNTS } from "@sandbox/accounts/seed";

import type { ScreenCase } from "./screenCase";

/**
 * Both AuthScreen cases spread this and add passwordSet, so a change here reaches both.
 */
const checked = { number: ACCOUNTS.password.phone, countryCode: "+92", existingAccount: false };

export const authScreens: ScreenCase[] = [
  { route: "Auth", shows: "Enter your phone number" },
  { route: "CheckPhoneNumber", params: () => ({ goSomeWhere: "Pharmacy" }), shows: "Why share your phone number?" },
  {
    route: "AuthScreen",
    variant: "code",
    params: () => ({ ...checked, passwordSet: false }),
    shows: "OTP Verification",
  },
  {
    route: "AuthScreen",
    variant: "password",
    // The only difference from the code case, and it swaps the OTP step for the password step.
    params: () => ({ ...checked, passwordSet: true }),
    shows: "Enter Password",
  },
  { route: "InsuranceConnect", as: "regular", shows: "Got a Health Plan ?" },
  { route: "CompleteUserProfile", variant: "profile", as: "regular", shows: "Jun 15, 1990", loads: ["user/info"] },
  {
    route: "CompleteUserProfile",
    variant: "health plan",
    as: "regular",
    // Without this flag the same route is expected to show the birth date and load user/info; with
    // it, the health plan's company and the company list.
    params: () => ({ isInsuranceChecked: true }),
    shows: "Northwind Textiles",
    loads: ["companies_with_settings"],
  },
];
