import { createAppointment } from "@/api/checkout";
import { getDoctorDetail } from "@/api/doctors";
import { getAppointmentInfoForBooking } from "@/api/slots";
import { readAmount } from "@/model/amount";
import { seededAccount } from "@sandbox/accounts/seed";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";
import { sharesAhead } from "@sandbox/payments/bill";
import { bookingObject } from "@test/bookings";
import { sandbox, sessionOf } from "@test/sandbox";

import { slotStartOf } from "../bookingFacts";
import { amountDueText, takesWallet, type Booking } from "./paymentRules";

const CASES = (["covered", "cashless", "oneClinic", "discounted", "onlineOnly"] as const).flatMap((doctor) =>
  [0, 800, 24_500].flatMap((balance) => [0, 300, 5000].map((wallet) => ({ doctor, balance, wallet }))),
);

test.each(CASES)("$doctor, plan balance $balance, wallet $wallet: what is shown is asked", async (given) => {
  const account = Object.assign(seededAccount(sandbox.world.accounts, "insured"), { wallet: given.wallet });
  Object.assign(account.plans[0] ?? {}, { opdBalance: given.balance });
  const { token, ID } = sessionOf("insured");
  const { id: doctorId, practices } = DOCTORS[given.doctor];
  const hospitalId = practices[0]?.hospitalId ?? "";

  const { doc } = await getAppointmentInfoForBooking({ doctorId, hospitalId, token });
  const { opd_balance, opd_balance_status } = await getDoctorDetail(doctorId, token);
  const booking: Booking = { ...doc, date: doc?.date || undefined, opd_balance, opd_balance_status };
  const walletSwitch = takesWallet(booking, true) && given.wallet > 0;
  const shown = amountDueText("online", { booking, insured: true, walletAmount: given.wallet, walletSwitch });

  const visit = {
    token,
    userId: ID,
    patientId: 300,
    name: "Sana",
    email: "",
    mobile: "",
    doctorId,
    hospitalId,
    duration: "",
  };
  const payment = { walletUsage: walletSwitch, paymentMethod: "online", platform: "android", appVersion: "1" } as const;
  await createAppointment({
    ...visit,
    ...payment,
    startTime: slotStartOf(bookingObject(sandbox.world, DOCTORS[given.doctor])),
  });
  const bill = sandbox.world.appointments.at(-1)?.bill;
  expect(bill && sharesAhead(bill, account, walletSwitch).online).toBe(readAmount(shown) ?? 0);
});
