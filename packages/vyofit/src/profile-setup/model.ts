export type ServerId = number | string;

export interface OnboardingQuestionOption {
  id?: ServerId;
  slug: string;
  title: string;
  description?: string;
  /** The energy multiplier of an activity level. */
  value?: number;
  fit_question_id?: ServerId;
}

export interface OnboardingQuestion {
  /** "ACTIVITY_LEVEL" or "LIFE_STYLE"; others are not shown. */
  type: string;
  question: string;
  options: OnboardingQuestionOption[];
}

export type Gender = "Male" | "Female";
export type HeightUnit = "ft" | "cm";
export type WeightUnit = "kg" | "lb";

export interface FitProfilePayload {
  name: string;
  gender: "MALE" | "FEMALE";
  dob: string;
  height_unit: HeightUnit;
  /** Decimal feet, or centimetres. */
  height: number;
  weight_unit: WeightUnit;
  weight: number;
  activity_level: { question_id: ServerId | null; option_id: ServerId | null };
  life_style: { question_id: ServerId | null; option_ids: ServerId[] };
}
