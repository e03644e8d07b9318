// The app reads a payment's outcome from marker words in the addresses that these pages open:
// "payment_success", "booking-success", "status=fail", "#enter-details" and "#select-date-time".
// Any other address may hold one only as part of where to return to. Some are posted to, or only change what follows the
// "#", as with real gateways: a web view asks the app about neither.
import { confirm, isUpcoming } from "../../appointments/appointment";
import { partiesOf } from "../../appointments/parties";
import { redirect, type Api } from "../../core/api";
import type { Call } from "../../core/call";
import { fail } from "../../core/refusals";
import { clockInZone, inPakistan } from "../../core/time";
import { fullName } from "../../directory/doctors";
import { paymentUrl } from "../addresses";
import { charge, isPaid, sharesAhead } from "../bill";
import { methodIconUrl } from "../methods";
import { testInstrument, withLastUsed } from "../savedMethods";
import { checkoutPage, noticePage } from "./pages";

const DECLINED = "Your bank declined the payment. No money was taken.";

/** A web view sends the token with its first request only, so the key in the address guards the rest. */
function paymentIn(call: Call) {
  const { appointments, accounts, savedMethods } = call.world;
  const appointment = appointments.find(({ key }) => key === call.text("key"));
  const account = accounts.find(({ id }) => id === appointment?.accountId);
  if (!appointment || !account) fail(404, "This payment link is not valid.");
  if (call.token) call.owned(appointment);

  const saved = savedMethods.find(
    ({ id, accountId }) => id === call.number("payment_method_id") && accountId === account.id,
  );
  const choices = ["tz", "use_wallet", "payment_method_id"].flatMap((name) =>
    call.list(name).map((value) => [name, value]),
  );
  const base = paymentUrl(call.origin, appointment);
  return {
    appointment,
    account,
    instrument: saved ?? testInstrument(appointment.bill.method),
    shares: sharesAhead(appointment.bill, account, call.flag("use_wallet")),
    base,
    /** The patient's choices and, as banks have it, where to return to: both are carried from page to page. */
    query: new URLSearchParams([...choices, ["return_url", `${base}/payment_success`]]).toString(),
  };
}

type Payment = ReturnType<typeof paymentIn>;

const ANOTHER_TIME = { label: "Choose another time", href: "#select-date-time" };

/** Why a payment cannot be made, as a page. */
function obstacle({ appointment, base }: Payment) {
  if (!isUpcoming(appointment)) {
    return noticePage("This booking is no longer open", "No money was taken.", ANOTHER_TIME);
  }
  if (!isPaid(appointment.bill)) return undefined;
  return noticePage("Already paid", "Nothing more is due for this booking.", {
    label: "Continue",
    href: `${base}/payment_success`,
  });
}

function checkout(call: Call, { appointment, instrument, shares, base, query }: Payment) {
  const { bill } = appointment;
  const clock = clockInZone(call.text("tz") ?? "") ?? inPakistan;
  const lines: [string, number][] = [
    ["Consultation fee", bill.fee],
    ["Online discount", -shares.discount],
    ["Health plan", -(bill.paid.fromPlan + shares.fromPlan)],
    ["Wallet", -shares.fromWallet],
  ];
  return checkoutPage({
    title: fullName(partiesOf(call.world, appointment).doctor),
    subtitle: clock(appointment.start).format("ddd, DD MMM YYYY, h:mm a"),
    lines: lines.filter(([, amount]) => amount !== 0),
    due: shares.online,
    instrument: { ...instrument, iconUrl: methodIconUrl(call.origin, instrument.method) },
    payAction: `${base}/pay?${query}`,
    forms: [
      { label: "Approve and return to the booking", href: `${base}/booking-success?${query}` },
      {
        label: "Decline and return to the app",
        href: `${base}?message=${encodeURIComponent(DECLINED)}&${query}#enter-details`,
      },
    ],
    links: [
      { label: "Decline and stay here", href: `${base}/declined?status=fail&${query}` },
      // A confirmed appointment keeps its time: another slot would be a second booking.
      ...(appointment.state === "tentative" ? [ANOTHER_TIME] : []),
    ],
  });
}

/** Paying twice charges once. The money moves before the app is told. */
function pay(call: Call) {
  const { appointment, account, instrument, shares, base, query } = paymentIn(call);
  if (!isUpcoming(appointment)) return redirect(`${base}?${query}`);
  if (!isPaid(appointment.bill)) {
    charge(appointment.bill, account, shares);
    appointment.bill.method = instrument.method;
    confirm(appointment);
    if (shares.online > 0) call.world.savedMethods = withLastUsed(call.world.savedMethods, account.id, instrument);
  }
  return redirect(`${base}/payment_success`);
}

function show(call: Call) {
  const payment = paymentIn(call);
  return obstacle(payment) ?? checkout(call, payment);
}

const showReceived = () => noticePage("Payment received", "You can return to the app.");

export function gatewayRoutes(api: Api) {
  api.get("gateway/:key", show);
  api.post("gateway/:key", show);
  api.post("gateway/:key/pay", pay);
  api.post("gateway/:key/booking-success", (call) => {
    pay(call);
    return showReceived();
  });
  api.get("gateway/:key/declined", (call) => {
    const { base, query } = paymentIn(call);
    return noticePage("Payment declined", DECLINED, { label: "Try again", href: `${base}?${query}` });
  });

  // The app stops these addresses; they show only in a browser of their own.
  for (const outcome of ["payment_success", "booking-success"]) api.get(`gateway/:key/${outcome}`, showReceived);
}
