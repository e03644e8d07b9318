import type { ServerId } from "./flags";

/** An employer whose health plan a user can connect. */
export interface EmployerPlan {
  id: ServerId;
  name: string;
  /** The caption of the identifier field. */
  label: string;
  placeholder: string;
  /** "PHONE_NUMBER", "EMAIL", "COMPANY_CODE", or another kind, which takes digits. */
  identification_field: string;
}

/** An employer plan as a list entry: `label` is the company's name, and the field's caption moves to `heading`. */
export interface HealthPlanCompany extends EmployerPlan {
  heading: string;
  value: ServerId;
}

export const formatData = (plans: readonly EmployerPlan[]): HealthPlanCompany[] =>
  plans.map((plan) => ({ ...plan, heading: plan.label, value: plan.id, label: plan.name }));
