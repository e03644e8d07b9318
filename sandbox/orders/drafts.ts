/*
 * Takes orders against prescriptions through three requests: create a draft, upload files to it,
 * finalize it into a real order. Drafts live in world.draftOrders, apart from world.orders, until
 * they are finalized. The draft's id is drawn from the same sequence as order ids and becomes the
 * id of the order, so the number that the app holds stays valid throughout.
 */
import type { Api } from "../core/api";
import { Call } from "../core/call";
import { Rejection, fail, refuse } from "../core/refusals";
import { type StoredFile, storeUploads } from "../files/storedFiles";
import { newLabOrder } from "../labs/booking";
import { labWithId } from "../labs/catalogue";
import { HOUSE_PHARMACY, medicineOrderAt } from "../pharmacy/pharmacies";
import { attachmentOf } from "./orderRecord";
import { newOrder, nextOrderId } from "./placeOrder";

/** An order against prescriptions that has not been finalized. No list shows it. */
export interface DraftOrder {
  id: number;
  accountId: number;
  type: string;
  providerId?: number;
  files: StoredFile[];
}

const MEDICINES = "MEDICINE_PRESCRIPTION";

export const noDrafts = (): DraftOrder[] => [];

export const draftIn = (call: Call) =>
  call.owned(call.world.draftOrders.find(({ id }) => id === call.number("order_id")) ?? fail(404, "Order not found."));

function invalid(field: string, message: string): never {
  throw new Rejection(422, { status: false, message: "The given data was invalid.", data: { [field]: [message] } });
}

/**
 * The id comes before the pharmacy's details in the spread, the name and files after them, so
 * these two win over whatever the details hold. The phone must be 03 and nine more digits, eleven
 * in all; a form with the country code is refused.
 */
function finalizeMedicines(call: Call, { id, files }: DraftOrder) {
  const patientName = call.text("name")?.trim() || invalid("name", "The name field is required.");
  if (!/^03\d{9}$/.test(call.text("phone") ?? "")) invalid("phone", "The phone must be a mobile number.");
  if (files.length === 0) refuse("Please upload a prescription first.");
  return newOrder(call, { id, ...medicineOrderAt(call, HOUSE_PHARMACY), patientName, prescriptions: files });
}

/**
 * A draft made without a provider_id fails here, when the lab is looked up, and not on creation.
 */
function finalizeLabTests(call: Call, { id, providerId, files }: DraftOrder) {
  if (files.length === 0) refuse("Please upload a prescription first.");
  return newLabOrder(call, labWithId(providerId), call.required("phone"), { id, prescriptions: files });
}

/** A lab order of chosen tests takes its prescriptions after it has been placed. */
function filesOfOrderIn(call: Call) {
  const placed = call.world.orders.find(({ id, kind }) => kind === "LAB_ORDER" && id === call.number("order_id"));
  return placed ? (call.owned(placed).prescriptions ??= []) : draftIn(call).files;
}

export function draftRoutes(api: Api) {
  api.post("api/lr/v6/order/create", (call) => {
    // A request that names a draft gets the same id back after the ownership check, and no second
    // draft is made.
    if (call.text("order_id")) return { status: true, data: { order_id: draftIn(call).id } };
    const id = nextOrderId(call.world);
    const details = { type: call.required("type"), providerId: call.number("provider_id") };
    call.world.draftOrders.push({ id, accountId: call.account().id, ...details, files: [] });
    return { status: true, message: "Draft order created.", data: { order_id: id } };
  });

  api.post("api/lr/v6/order/:order_id/upload-prescription", (call) => {
    // This is the live array of the draft or order, so the push below is what stores the files.
    // Fetching it first rejects an unknown order before any upload is kept.
    const kept = filesOfOrderIn(call);
    const files = storeUploads(call, "files[]");
    if (files.length === 0) fail(422, "The files field is required.");
    kept.push(...files);
    const message = "Prescription uploaded.";
    // Comparing the arrays by identity tells whether the files went to a draft for medicines or
    // elsewhere.
    const isForMedicines = call.world.draftOrders.some(({ files: own, type }) => own === kept && type === MEDICINES);
    // A lab order's reply does not list the files.
    return isForMedicines
      ? { status: true, message, data: files.map((file) => attachmentOf(call.origin, file)) }
      : { status: true, message };
  });

  api.post("api/lr/v6/order/:order_id/finalize", (call) => {
    const { world } = call;
    // Checked before the draft is looked up: finalizing removes the draft, so a repeated request
    // would otherwise be told that the order was not found.
    if (call.own(world.orders).some(({ id }) => id === call.number("order_id")))
      refuse("This order has already been placed.");
    const draft = draftIn(call);
    // Any type other than LAB_PRESCRIPTION is finalized as medicines. If the finalizing function
    // throws, the draft is still in place and can be tried again.
    world.orders.push((draft.type === "LAB_PRESCRIPTION" ? finalizeLabTests : finalizeMedicines)(call, draft));
    world.draftOrders = world.draftOrders.filter((other) => other !== draft);
    return { status: true, message: "Your order has been placed.", data: { order_id: draft.id } };
  });
}
