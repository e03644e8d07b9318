/*
 * Holds the state and actions behind the health-plan form. The companies are loaded first;
 * `choose` then sets the company and prepares the identifier, `edit` merges typed values into
 * `member`, and `connect` sends both. A success merges the plan into the stored user and, after a
 * short pause, resets the navigation stack, while a failure ends in the banner or a toast.
 */
import { useNavigation } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { Keyboard } from "react-native";

import { failureBody } from "@/api/core/failures";
import type { Token } from "@/api/core/headers";
import { getConmpaniesWithSetting, linkCorporateUser } from "@/api/healthPlans";
import { toastFailure } from "@/components/feedback/toastFailure";
import { formatData, type HealthPlanCompany } from "@/model/healthPlan";
import type { UserRecord } from "@/model/user";
import { resetNavigationStack } from "@/navigation/NavigationHelpers";
import { useAppDispatch, useUser } from "@/state/hooks";
import { mergeUser } from "@/state/slices/user";
import { useAction } from "@foundation/loading/useAction";
import { useLoad } from "@foundation/loading/useLoad";
import { useLater } from "@foundation/timing/useLater";

export interface Banner {
  text: string;
  /** The banner leads to the feedback screens. */
  offersHelp: boolean;
}

const BANNER_MS = 5000;
const LEAVE_AFTER_MS = 500;

export const knowsByPhone = (company: HealthPlanCompany) => company.identification_field === "PHONE_NUMBER";

const loadCompanies = async (token: Token) => formatData((await getConmpaniesWithSetting(token)).data ?? []);

/** Shows what the server said about a failure, for a few seconds. */
function useBanner() {
  const [banner, setBanner] = useState<Banner>();

  useEffect(() => {
    // A new banner reruns the effect, and the cleanup stops the old timer first. A message that
    // replaces another after 4 seconds therefore gets its own full 5, not the 1 that was left.
    const timer = banner && setTimeout(() => setBanner(undefined), BANNER_MS);
    return () => clearTimeout(timer);
  }, [banner]);

  function showFailure(failure: unknown) {
    const { message, open_feedback_screen } = failureBody(failure) ?? {};
    // Only a non-empty string can fill the banner. A failure without a body, or with any other
    // kind of message, becomes a toast.
    if (message && typeof message === "string") setBanner({ text: message, offersHelp: Boolean(open_feedback_screen) });
    else toastFailure(failure);
  }

  return { banner, showFailure, closeBanner: () => setBanner(undefined) };
}

export function useHealthPlanForm() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { token, phone = "", gender } = useUser();
  const { banner, showFailure, closeBanner } = useBanner();
  const [company, setCompany] = useState<HealthPlanCompany>();
  // `||` also catches an empty string, so null, undefined and "" all start as "male", while
  // "Female" starts as "female".
  const [member, setMember] = useState({ name: "", identifier: "", gender: gender?.toLowerCase() || "male" });
  // The form stays for a moment after it has succeeded, and must take no further press.
  const [isLinked, setLinked] = useState(false);
  const later = useLater(LEAVE_AFTER_MS);
  // Merges into the latest state and not the rendered one, so two edits in a row cannot undo each
  // other.
  const edit = (change: Partial<typeof member>) => setMember((current) => ({ ...current, ...change }));

  const companies = useLoad(() => loadCompanies(token), []);

  // The flag comes before the spread, so a value sent by the server wins. Spreading undefined adds
  // nothing and leaves just the flag.
  const keepPlan = (plan: UserRecord | undefined) => dispatch(mergeUser({ is_insured: "1", ...plan }));

  // On success the plan is merged at once and only the navigation waits, so the user is already
  // marked as insured when the stack is reset.
  const link = useAction((chosen: HealthPlanCompany) => linkCorporateUser({ company: chosen, ...member }, token), {
    onSuccess({ data }) {
      setLinked(true);
      keepPlan(data);
      later(() => resetNavigationStack({ navigation }));
    },
    // The plan is connected even if the user has not waited for it.
    whenClosed: ({ data }) => keepPlan(data),
    onError: showFailure,
  });

  return {
    companies: companies.data ?? [],
    companiesError: companies.error,
    reloadCompanies: companies.reload,
    company,
    member,
    edit,
    phone,
    banner,
    closeBanner,
    loading: companies.loading || link.busy || isLinked,
    incomplete: !company || !member.name || !member.identifier,

    /** What was typed stays as long as the companies ask for the same kind of identifier. */
    choose: (chosen: HealthPlanCompany) => {
      setCompany(chosen);
      // `company` is still the previous choice here, because the state set above shows only in the
      // next render. Moving between two "EMAIL" companies returns early and keeps the typed
      // address.
      if (chosen.identification_field === company?.identification_field) return;
      // Changing from "EMAIL" to "PHONE_NUMBER" fills in the account's own number, which the field
      // then locks; a change to any other kind clears the input.
      edit({ identifier: knowsByPhone(chosen) ? phone : "" });
    },

    connect: () => {
      Keyboard.dismiss();
      if (company) link.run(company);
    },
  };
}

/**
 * Derived from the hook, so components that take the form as a prop follow its shape without a
 * second declaration.
 */
export type HealthPlanForm = ReturnType<typeof useHealthPlanForm>;
