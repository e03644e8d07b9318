/*
 * Shapes a reimbursement claim and seeds thirteen of them for the insured account. A claim's state
 * is read from its two timestamps: neither for a draft, submittedAt once handed in, paidAt once
 * paid. The seeds run from oldest to newest, and the claim routes take the array's order as the
 * order of age.
 */
import type { ClaimAttachmentType, ClaimType } from "@/model/claim";

import { ACCOUNTS } from "../accounts/seed";
import { DAY } from "../core/time";
import { pick } from "../directory/pick";
import { type StoredFile, paperFile } from "../files/storedFiles";
import type { Paper } from "../papers/paper";
import { rupees } from "../payments/money";

export interface Claim {
  id: number;
  accountId: number;
  type: ClaimType;
  patientName: string;
  amount: number;
  documents: (StoredFile & { id: number; group: ClaimAttachmentType })[];
  /** A draft has neither. */
  submittedAt?: number;
  paidAt?: number;
}

export const CLAIM_TYPES = { APPOINTMENT: "Doctor Consultation", LAB_TEST: "Lab Tests", MEDICINE: "Medicines" };

export function seedClaims(): Claim[] {
  return Array.from({ length: 13 }, (_, n) => {
    const amount = 900 + 150 * n;
    // Claims lie nine days apart: n = 0 was submitted 117 days ago and n = 12 nine days ago. The
    // last two stay unpaid.
    const submittedAt = Date.now() - (13 - n) * 9 * DAY;
    const rows: Paper["rows"] = [
      ["Patient", "Sana Malik"],
      ["Amount", rupees(amount)],
    ];
    return {
      id: 501 + n,
      accountId: ACCOUNTS.insured.id,
      type: pick(["APPOINTMENT", "LAB_TEST", "MEDICINE"], n),
      patientName: "Sana Malik",
      amount,
      documents: [
        { id: 1, group: "prescription", ...paperFile({ title: "Prescription", rows }, "png") },
        { id: 2, group: "bill", ...paperFile({ title: "Bill", rows }, "pdf") },
      ],
      submittedAt,
      paidAt: n < 11 ? submittedAt + 3 * DAY : undefined,
    };
  });
}
