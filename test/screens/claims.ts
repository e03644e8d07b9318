/*
 * Opens the claim screens as the insured account, from filing through attachments and bank details
 * to the list and the detail page. The middle steps are handed an existing claim, so each opens
 * without running the steps before it.
 */
import type { ScreenCase } from "./screenCase";

/**
 * A const keeps the literal type, which lets the shorthand `as` fit an account name.
 */
const as = "insured";
const claim_data = { claim_id: 513 };

export const claimsScreens: ScreenCase[] = [
  { route: "FileClaim", as, shows: "Select Patient type:", loads: ["specializations_list"] },
  {
    route: "UploadAttachments",
    as,
    params: () => ({ claim_data }),
    shows: "Proof of Payment*",
    loads: ["claims/attachments"],
  },
  { route: "BankSelection", as, params: () => ({ claim_data }), shows: "Indus Bank", loads: ["reimbursment_mediums"] },
  {
    route: "BankSelection",
    variant: "mobile wallets",
    as,
    // Switches BankSelection from banks to wallets: the case above, without it, expects "Indus
    // Bank", and this one "JazzCash".
    params: () => ({ claim_data, selected_toggle_button: "Mobile Wallet" }),
    shows: "JazzCash",
  },
  {
    route: "AccountInfo",
    as,
    // The bank comes in as an object, and with is_bank true the form is expected to ask for an
    // IBAN.
    params: () => ({ claim_data, bank: { name: "Indus Bank", is_bank: true } }),
    shows: "Enter IBAN No.",
  },
  { route: "ClaimSuccess", as, shows: "OPD Claim Submitted" },
  { route: "ClaimListing", as, shows: "Our team is verifying your documents.", loads: ["claims?page"] },
  { route: "ClaimDetails", as, params: () => ({ claim_id: 501 }), shows: "Proof of payment", loads: ["claims/?id"] },
  { route: "SurgeryScreen", as, params: (_, origin) => ({ uri: `${origin}/surgeries` }), shows: "Plan your surgeries" },
];
