export interface RuviConsent {
  consent_given?: boolean | null;
  title?: string;
  body?: string;
  cta_label?: string;
}

export interface CoachHistoryEntry {
  /** "ruvi" for the coach. */
  role: string;
  content?: string;
  ts?: string | number;
}

/** Page 1 is the newest; within a page the oldest entry comes first. */
export interface CoachHistoryPage {
  messages?: CoachHistoryEntry[];
  page?: number;
  total_pages?: number;
  has_more?: boolean;
}

export interface CoachSuggestedQuestion {
  id: number | string;
  question: string;
}

export interface CoachVoiceReply {
  audio_url?: string;
  /** In seconds. */
  duration?: number;
}
