/*
 * Answers the claim requests: a claim starts as a draft, is edited and given documents, is
 * submitted once, and is finally paid through a sandbox route. Handlers change the objects in
 * call.world.claims in place, so later requests see the result. Requests that name a claim go
 * through claimIn, which checks existence and ownership, or draftIn, which also turns down
 * submitted claims. The OPD balance is checked when a claim's facts are entered but falls only on
 * payment.
 */
import type { ClaimAttachment, ClaimDetail, ClaimRecord } from "@/model/claim";

import type { Api } from "../core/api";
import type { Call } from "../core/call";
import { nextId } from "../core/ids";
import { pageOf } from "../core/paging";
import { refuse, fail } from "../core/refusals";
import { inPakistan, serverTime } from "../core/time";
import { announce } from "../device/device";
import { fileUrl, paperFile, storeUpload } from "../files/storedFiles";
import { rupees } from "../payments/money";
import { CLAIM_TYPES, type Claim } from "./claim";

const BASE = "api/v5/hv/claims";
const GROUPS = ["prescription", "bill", "additional"] as const;
const BANKS = ["Indus Bank", "Karakoram Islamic Bank", "Margalla Bank", "Ravi Commercial Bank", "Thar Savings Bank"];

const done = (data: object, message = "Done.") => ({ status: true, message, data });
const day = (instant: number) => inPakistan(instant).format("DD MMM YYYY");
const noteOn = ({ paidAt, amount }: Claim) =>
  paidAt ? `${rupees(amount)} has been sent to your bank.` : "Our team is verifying your documents.";

/**
 * The lookup comes before the ownership check: an unknown or non-numeric id is refused first, and
 * another account's claim then fails with 403.
 */
const claimIn = (call: Call) =>
  call.owned(call.world.claims.find(({ id }) => id === call.number("id")) ?? refuse("This claim does not exist."));

function draftIn(call: Call) {
  const claim = claimIn(call);
  return claim.submittedAt ? refuse("This claim has already been submitted.") : claim;
}

function factsIn(call: Call) {
  const plan = call.account().plans[0] ?? refuse("You have no health plan.");
  const type =
    (["APPOINTMENT", "LAB_TEST", "MEDICINE"] as const).find((known) => known === call.text("claim_type")) ??
    fail(422, "The claim type is not valid.");
  const amount = Number(call.required("claim_amount"));
  // An amount equal to the balance passes. Nothing is set aside here, so two drafts of 1,000 each
  // both fit a balance of 1,500.
  if (amount > plan.opdBalance) refuse("The amount exceeds your OPD balance.");
  return { type, amount, patientName: call.required("patient_name") };
}

const attachmentOf = (document: Claim["documents"][number], { origin }: Call): ClaimAttachment => ({
  attachment_id: document.id,
  name: document.name,
  file_type: document.type,
  path: fileUrl(origin, document),
  attachment_url: fileUrl(origin, document),
});

/**
 * The second parameter defaults to the claim itself, just to unpack it with submittedAt falling
 * back to 0; callers pass one argument.
 */
const listed = (claim: Claim, { submittedAt = 0, paidAt } = claim): ClaimRecord => ({
  claim_id: claim.id,
  type_text: CLAIM_TYPES[claim.type],
  submitted_at: serverTime(submittedAt),
  note: noteOn(claim),
  progress: [
    { status_text: "Submitted", date: day(submittedAt) },
    { status_text: "In Review", date: day(submittedAt) },
    ...(paidAt ? [{ status_text: "Paid", date: day(paidAt) }] : []),
  ],
});

function detail(call: Call): ClaimDetail {
  const claim = claimIn(call);
  // Built for unpaid claims too, but its address enters the reply only once paidAt is set;
  // spreading an undefined paidAt adds no fields.
  const proof = paperFile(
    {
      title: "Payment Advice",
      rows: [
        ["Claim", String(claim.id)],
        ["Paid", rupees(claim.amount)],
      ],
    },
    "pdf",
  );
  return {
    type_text: CLAIM_TYPES[claim.type],
    status_text: claim.paidAt ? "Paid" : "In Review",
    notes: noteOn(claim),
    submitted_date: claim.submittedAt ? serverTime(claim.submittedAt) : undefined,
    patient_name: claim.patientName,
    claim_amount: claim.amount,
    paid_amount: claim.paidAt ? claim.amount : 0,
    add_attachments: !claim.paidAt,
    ...(claim.paidAt && { proof_of_payment: fileUrl(call.origin, proof), file_type: proof.type }),
  };
}

/** The claims office, as the control page plays it. */
function payNewestClaim({ world }: Call) {
  // Array order decides which is newest: with the seeds alone, the first call pays claim 513, the
  // second 512, and a third is refused.
  const claim =
    world.claims.findLast(({ submittedAt, paidAt }) => submittedAt && !paidAt) ?? refuse("No claim is open.");
  const plan = world.accounts.find(({ id }) => id === claim.accountId)?.plans[0];
  // Must be set before noteOn builds the push text, which would otherwise still speak of documents
  // being verified.
  claim.paidAt = Date.now();
  if (plan) plan.opdBalance = Math.max(plan.opdBalance - claim.amount, 0);
  const push = {
    notification: { title: "Claim paid", body: noteOn(claim) },
    data: { type: "claimDetail", claim_id: String(claim.id) },
  };
  announce(world.device, { push, state: "background" });
  return { status: true, message: `Claim ${claim.id} of 3000000003 is paid.` };
}

export function claimRoutes(api: Api) {
  api.get(BASE, (call) => {
    if (call.text("id")) return done(detail(call));
    const submitted = call
      .own(call.world.claims)
      .filter(({ submittedAt }) => submittedAt)
      .toReversed();
    // Ten to a page, last in the store first: the thirteen seeds give 513 to 504, then 503 to 501.
    // The arrow keeps map's index out of listed's second parameter.
    return done(pageOf(submitted, call.number("page") ?? 1, 10).map((claim) => listed(claim)));
  });
  api.post(BASE, (call) => {
    // factsIn runs before the push, so a refused request stores nothing. Without submittedAt the
    // new claim is a draft and stays out of the list.
    const claim = { id: nextId(call.world.claims), accountId: call.account().id, documents: [], ...factsIn(call) };
    call.world.claims.push(claim);
    return done({ claim_id: claim.id });
  });
  // Both arguments are evaluated before Object.assign copies anything, so a refusal leaves the
  // draft as it was.
  api.post(`${BASE}/update`, (call) => done({ claim_id: Object.assign(draftIn(call), factsIn(call)).id }));
  api.put(BASE, (call) => {
    const claim = draftIn(call);
    if (!call.text("reimbursement_account")) refuse("Please enter your account number.");
    claim.submittedAt = Date.now();
    return done({}, "Your claim has been submitted.");
  });

  api.get(`${BASE}/attachments`, (call) => {
    const { documents } = claimIn(call);
    return done(
      Object.fromEntries(
        GROUPS.map((name) => [
          `${name}s`,
          documents.filter(({ group }) => group === name).map((document) => attachmentOf(document, call)),
        ]),
      ),
    );
  });
  api.post(`${BASE}/attachments`, (call) => {
    // Uses claimIn rather than draftIn, so documents can still be added after submission, while
    // deleting one needs a draft.
    const { documents } = claimIn(call);
    const group =
      GROUPS.find((known) => known === call.text("attachment_type")) ?? fail(422, "The attachment type is not valid.");
    // The group is settled first, so an unknown type stores no upload. Ids are unique within one
    // claim only.
    const document = { id: nextId(documents), group, ...storeUpload(call, "attachment") };
    documents.push(document);
    return done(attachmentOf(document, call));
  });
  api.delete(`${BASE}/attachments`, (call) => {
    const claim = draftIn(call);
    claim.documents = claim.documents.filter(({ id }) => id !== call.number("attachment_id"));
    return done({}, "Attachment deleted.");
  });

  api.get(`${BASE}/reimbursment_mediums`, (call) => {
    // Called for its check alone: a guest is turned away with a 401 here.
    call.account();
    const medium = (name: string, n: number) => ({ name, logo: `${call.origin}/media/logos/company-${n}.svg` });
    return done({ banks: BANKS.map(medium), mobile_wallets: ["JazzCash", "Easypaisa"].map(medium) });
  });
  api.post("_sandbox/claims/pay", payNewestClaim);
}
