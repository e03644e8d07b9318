import type { CoachHistoryEntry } from "../model";

export interface CoachChatMessage {
  _id: string;
  /** Markdown when it is the coach's. */
  text: string;
  createdAt: Date;
  user: { _id: string; name?: string };
  /** Stands in for a reply that is on its way. */
  isTyping?: boolean;
  isVoiceIndicator?: boolean;
  error?: boolean;
  /** What an error's "Retry" sends again. */
  retryText?: string;
  voice?: boolean;
  audioUri?: string;
  /** In seconds. */
  audioDuration?: number;
}

export const RUVI_BOT_USER = { _id: "ruvi-bot", name: "Ruvi" };

export const isFromCoach = ({ user }: CoachChatMessage) => user._id === RUVI_BOT_USER._id;

/** An entry made on the phone; the coach's unless `fields` names another author. */
export const newMessage = (
  kind: "user" | "typing" | "coach" | "err",
  fields: Partial<CoachChatMessage>,
): CoachChatMessage => ({
  _id: `${kind}-${Date.now()}-${Math.random().toString(36).slice(2, 8)}`,
  text: "",
  createdAt: new Date(),
  user: RUVI_BOT_USER,
  ...fields,
});

export function toChatMessage(
  { role, content: text, ts }: CoachHistoryEntry,
  userId: string,
): CoachChatMessage | undefined {
  if (!text || !ts) return undefined;
  return {
    _id: `${ts}-${role}`,
    text,
    createdAt: new Date(ts),
    user: role === "ruvi" ? RUVI_BOT_USER : { _id: userId },
  };
}
