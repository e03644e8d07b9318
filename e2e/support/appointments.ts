import type { Appointment } from "@sandbox/appointments/appointment";
import type { Sandbox } from "@sandbox/core/sandbox";

import type { App } from "./App";

export function appointmentIn(sandbox: Sandbox, id: number) {
  const appointment = sandbox.world.appointments.find((candidate) => candidate.id === id);
  if (!appointment) throw new Error(`There is no appointment ${id}.`);
  return appointment;
}

/** A copy of every other appointment, to show later that none has changed. */
export const allBut = (sandbox: Sandbox, appointment: Appointment) =>
  structuredClone(sandbox.world.appointments.filter((other) => other !== appointment));

/** Passes through the screen with this title, and comes back. */
export async function handedOver(app: App, title: string) {
  await app.see(title);
  // A sheet that is still on its way out would take the back key.
  await app.page.getByRole("dialog").waitFor({ state: "detached" });
  await app.device({ back: true });
  await app.seeNo(title);
}
