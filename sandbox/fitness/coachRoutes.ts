/*
 * Plays the health coach with prepared replies: it records consent, offers opening questions,
 * answers a text by its keywords and pages through the conversation. The message route appends
 * both the question and the reply to the member's conversation, and the history route reads that
 * same array from its end. Voice clips are answered without being added to it.
 */
import type { CoachHistoryPage, CoachSuggestedQuestion, CoachVoiceReply, RuviConsent } from "@vyofit/coach/model";

import type { Api } from "../core/api";
import { fail } from "../core/refusals";
import { FIT_API, type Member, done, memberOf } from "./member";

const QUESTIONS: CoachSuggestedQuestion[] = [
  { id: 1, question: "How can I sleep better?" },
  { id: 2, question: "What should I eat after a workout?" },
  { id: 3, question: "Am I moving enough?" },
];

const ANSWERS: [RegExp, string][] = [
  [
    /sleep|tired/i,
    "### Better sleep\nThree habits help most:\n\n- Keep a **fixed bedtime**\n- No tea after 4 pm\n- Put the phone away *an hour* before bed",
  ],
  [
    /eat|food|meal|protein/i,
    "### A good plate\nPair **protein** with slow carbs:\n\n1. Daal with one roti\n2. Yoghurt and a banana\n3. Grilled chicken with salad",
  ],
  [
    /mov|step|walk|exercise/i,
    "### Moving more\nAim for **8,000 steps** a day. A ten-minute walk after each meal gets you a third of the way.",
  ],
];
const OTHERWISE = "I can help with **sleep**, **meals** and **activity**. What would you like to work on?";

/** A message with this word is never answered. */
const FAILING_WORD = /\bgibberish\b/i;

export const consentOf = (member: Member): RuviConsent => ({
  consent_given: member.hasConsented,
  title: "Meet Ruvi, your health coach",
  body: "Ruvi uses your profile, activity and meals to answer you. Ruvi is AI and does not replace a doctor.",
  cta_label: "Agree and continue",
});

function remember({ conversation }: Member, role: string, content: string) {
  // An empty conversation counts as time 0, so the first message simply gets the current time.
  const latest = new Date(conversation.at(-1)?.ts ?? 0).getTime();
  // Makes the times strictly increasing. A question and its reply are stored within the same
  // request, often in the same millisecond: if the question has 1000, the reply gets 1001, and
  // sorting by time cannot swap them.
  conversation.push({ role, content, ts: new Date(Math.max(Date.now(), latest + 1)).toISOString() });
}

export function coachRoutes(api: Api) {
  api.post(`${FIT_API}/ruvi/consent`, (call) => {
    memberOf(call).hasConsented = true;
    return done();
  });

  api.get(`${FIT_API}/health-coach/initial-questions`, (call) => {
    memberOf(call);
    return done(QUESTIONS);
  });

  api.post("api/v2/message", (call) => {
    const member = memberOf(call);
    const message = call.required("message");
    // Comes before anything is remembered, so a failed message leaves no trace in the history.
    if (FAILING_WORD.test(message)) fail(502, "The coach gave no answer.");
    const response = ANSWERS.find(([topic]) => topic.test(message))?.[1] ?? OTHERWISE;
    remember(member, "user", message);
    remember(member, "ruvi", response);
    return { response };
  });

  // This coach cannot speak, so it answers a clip with that same clip.
  api.post("api/v2/voice", (call): CoachVoiceReply => {
    memberOf(call);
    call.required("session_id");
    const clip = call.uploads.find(({ field }) => field === "audio") ?? fail(422, "The audio field must be a file.");
    // The clip is already in Base64, so it fits into a data URL as it is and needs no stored file.
    return { audio_url: `data:${clip.type};base64,${clip.content}`, duration: call.number("duration") };
  });

  api.get("api/v2/history", (call): CoachHistoryPage => {
    const { conversation } = memberOf(call);
    const [page, size] = [call.number("page") ?? 1, call.number("page_size") ?? 10];
    // An empty conversation has 0 pages, which also makes has_more false on page 1.
    const total_pages = Math.ceil(conversation.length / size);
    // Reversing twice makes page 1 the newest messages while each page still reads from old to
    // new. Of 25 messages at ten to a page, page 1 holds the 16th to the 25th and page 3 the first
    // five. toReversed copies, so the stored order is untouched.
    const messages = conversation
      .toReversed()
      .slice((page - 1) * size, page * size)
      .toReversed();
    return { messages, page, total_pages, has_more: page < total_pages };
  });
}
