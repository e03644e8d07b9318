/*
 * Serves the home cards as an ordered list of groups, each tagged with a banner_type.
 * personalCards gathers the caller's appointments, orders, reminders and queued calls, and the
 * item builders shape them. Empty groups are then dropped, and the marketing group is added last,
 * so a guest receives that one alone.
 */
import { flattenBanners } from "@/model/homeBanners";
import type { HomeCardGroup } from "@/model/homeCards";

import { awaitsFeedback, stateOf } from "../appointments/appointment";
import { appointmentsOf } from "../appointments/parties";
import type { Api } from "../core/api";
import type { Call } from "../core/call";
import { DATE, inPakistan } from "../core/time";
import { isOpen, type Order } from "../orders/order";
import { appointmentItem, feedbackItem, labItem, medicineItem, queueItem, reminderItem, surgeryItem } from "./items";
import { marketingBanners } from "./marketing";

/**
 * Limits the upcoming cards only; feedback and reminders draw on the full list.
 */
const APPOINTMENTS_SHOWN = 3;

function personalCards(call: Call): HomeCardGroup[] {
  const { world } = call;
  // Compared as text with each reminder's date, so both must share a format that sorts by time.
  const today = inPakistan(Date.now()).format(DATE);
  // Earliest start first, so the slice below keeps the soonest confirmed appointments.
  const appointments = appointmentsOf(call).sort((a, b) => a.start - b.start);
  const confirmed = appointments.filter((entry) => stateOf(entry) === "confirmed").slice(0, APPOINTMENTS_SHOWN);
  const open = (kind: Order["kind"]) => call.own(world.orders).filter((order) => order.kind === kind && isOpen(order));
  // Gives one card for each reminder dated today or later, so an appointment with two such
  // reminders appears twice.
  const reminders = appointments.flatMap((entry) =>
    world.reminders
      .filter(({ appointmentId, date }) => appointmentId === entry.id && date >= today)
      .map(() => reminderItem(call, entry)),
  );
  const consultations = call.own(world.instantQueue).map((entry) => queueItem(call, entry));

  return [
    { banner_type: "upcoming_appointment", data: confirmed.map((entry) => appointmentItem(call, entry)) },
    { banner_type: "instant_consultations_queue", data: { heading: "Your instant call is waiting", consultations } },
    { banner_type: "upcoming_lab_appointment", data: open("LAB_ORDER").map((order) => labItem(call, order)) },
    { banner_type: "upcoming_medicine", data: open("MEDICINE_ORDER").map((order) => medicineItem(call, order)) },
    { banner_type: "upcoming_surgery", data: open("SURGERY").map(surgeryItem) },
    {
      banner_type: "missing_feedback",
      data: appointments.filter(awaitsFeedback).map((entry) => feedbackItem(call, entry)),
    },
    { banner_type: "reminder_appointment", data: reminders },
  ];
}

/**
 * The data of a group is an array in some and an object in others, so its own length would not do
 * as a test.
 */
const hasItems = (group: HomeCardGroup) => flattenBanners([group]).length > 0;

export function homeCardRoutes(api: Api) {
  api.get("api/v5/home/cards", (call): HomeCardGroup[] => {
    const account = call.visitor();
    return [
      ...(account ? personalCards(call).filter(hasItems) : []),
      { banner_type: "marketing_banner", data: marketingBanners(call.origin, Boolean(account?.plans.length)) },
    ];
  });
}
