export type Gender = "female" | "male";

export interface Position {
  latitude: number;
  longitude: number;
}

export interface City extends Position {
  id: number;
  name: string;
  helpline: string;
  localities: string[];
}

export interface Hospital {
  id: number;
  name: string;
  city: string;
  locality: string;
  address: string;
  /** Null for the online clinic. */
  position: Position | null;
  hasOffer: boolean;
}

export interface Specialty {
  id: string;
  name: string;
  /** What patients call it. */
  commonName: string;
  /** The key by which the app picks the specialty's picture. */
  icon: string;
  degree: string;
  services: string[];
  conditions: string[];
}

/** "HH:mm" in Pakistan time, within one day. The last slot ends at `to`. */
export interface Shift {
  from: string;
  to: string;
}

export interface WeeklySchedule {
  /** 0 is Sunday. Empty for a doctor who offers no slots. */
  weekdays: number[];
  shifts: Shift[];
}

/** A doctor's work at one hospital, or at the online clinic. */
export interface Practice {
  hospitalId: number;
  /** False where patients have to ring the clinic. */
  bookable: boolean;
  fee: number;
  /** Taken off the fee when paying through the app. */
  discountPercent: number;
  /** The walk-in fee at a care-network clinic, where `fee` is already the lower price. */
  walkInFee?: number;
  prepayment: "none" | "optional" | "required";
  /** What an insured patient pays: the fee, nothing, or the fee out of the plan's OPD balance. */
  cover: "none" | "free" | "cashless";
  schedule: WeeklySchedule;
  slotMinutes: number;
}

export interface Doctor {
  id: number;
  title: string;
  /** Without the title. */
  name: string;
  gender: Gender;
  specialtyId: string;
  experienceYears: number;
  waitMinutes: number;
  reviewCount: number;
  /** Without a listing plan a doctor has a reduced profile and is reached by phone. */
  subscribed: boolean;
  platinum: boolean;
  surgeon: boolean;
  onlineNow: boolean;
  practices: Practice[];
}

export interface CampaignCompletion {
  accountId: number;
  referralCode: string;
  campaignType: string;
  type: string;
  doctorId: string;
}

export interface Directory {
  doctors: Doctor[];
  campaignCompletions: CampaignCompletion[];
}
