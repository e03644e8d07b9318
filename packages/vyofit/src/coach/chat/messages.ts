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
  /** The clip that went unanswered. */
  retryVoiceUri?: string;
  voice?: boolean;
  audioUri?: string;
  /** In seconds. */
  audioDuration?: number;
}

export const RUVI_BOT_USER = { _id: "ruvi-bot", name: "Ruvi" };

export const isFromCoach = ({ user }: CoachChatMessage) => user._id === RUVI_BOT_USER._id;

type MessageKind = "user" | "typing" | "coach" | "err";

const randomText = (length: number) =>
  Array.from({ length }, () => Math.floor(Math.random() * 36).toString(36)).join("");

const makeId = (kind: MessageKind) => `${kind}-${Date.now()}-${randomText(6)}`;

/** Names one opening of the chat. */
export const generateSessionId = () => `ruvi-${Date.now()}-${randomText(8)}`;

/** An entry made on the phone; the coach's unless `fields` names another author. */
export const newMessage = (kind: MessageKind, fields: Partial<CoachChatMessage>): CoachChatMessage => ({
  _id: makeId(kind),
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
