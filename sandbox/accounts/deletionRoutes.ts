/*
 * Answers the two calls for deleting an account: one lists the reasons to choose from, the other
 * records the request on the account.
 */
import type { Api } from "../core/api";

const FEEDBACK_OPTIONS = [
  "I no longer need the app",
  "I have another account",
  "I could not find the right doctor",
  "I am worried about my privacy",
];

export function deletionRoutes(api: Api) {
  api.get("api/v5/member/request_deletion_feedback_options", (call) => {
    call.account();
    return { status: true, data: { deletion_process_days: 7, feedback_options: FEEDBACK_OPTIONS } };
  });

  api.post("api/v5/member/request_deletion", (call) => {
    const account = call.account();
    account.deletionReason = call.required("feedback");
    // Drops every token that the account holds, not just the one used for this call.
    account.tokens = [];
    return { status: true, message: "Your account deletion request has been submitted." };
  });
}
