import { expect } from "@playwright/test";

import { ACCOUNTS, type AccountName } from "@sandbox/accounts/seed";
import type { SentCode } from "@sandbox/auth/codes";

import type { App } from "./App";

/** No account has this number yet. */
export const NEW_NUMBER = "3211234567";

export async function enterNumber(app: App, number: string) {
  await app.see("Enter your phone number");
  await app.field("Phone Number").fill(number);
  await app.button("Continue").click();
}

/** Types the code that was sent last; a full code submits itself. */
export async function enterCode(app: App) {
  await app.see("OTP Verification");
  await app.settled();
  const outbox: SentCode[] = await (await app.page.request.get(`${app.origin}/_sandbox/outbox`)).json();
  await app.field("Verification code").fill(outbox.at(-1)?.code ?? "");
  await expect(app.text("OTP Verification")).toHaveCount(0);
}

export async function enterPassword(app: App, password: string) {
  await app.page.getByPlaceholder("Enter password").fill(password);
  await app.button("Login").click();
}

/** Goes through the sign-in that the app has just asked for, by code. It ends where sign-in continues. */
export async function signIn(app: App, as: Exclude<AccountName, "password"> | "new" = "regular") {
  await enterNumber(app, as === "new" ? NEW_NUMBER : ACCOUNTS[as].phone);
  await enterCode(app);
}
