/*
 * Runs the chat's exchange with the coach: a question and a typing entry appear at once, and the
 * answer or an error entry takes the typing entry's place.
 */
import { useState } from "react";

import { useAction } from "@foundation/loading/useAction";

import { useAuthStore } from "../../shared-core/auth/useAuthStore";
import { requestCoachReply } from "./coachReplies";
import { type CoachChatMessage, generateSessionId, newMessage } from "./messages";
import { useChatHistory } from "./useChatHistory";

/** The conversation, newest first: what was said since the chat opened, then the stored history. */
export function useConversation() {
  const currentUserId = useAuthStore(({ user }) => user?.id) || "me";
  // Passed uncalled, so React runs it once and the id stays the same across renders.
  const [sessionId] = useState(generateSessionId);
  const [recent, setRecent] = useState<CoachChatMessage[]>([]);
  const history = useChatHistory({ currentUserId, recent });

  // Compares by identity, so without an argument nothing goes.
  const remove = (gone?: CoachChatMessage) => setRecent((messages) => messages.filter((message) => message !== gone));

  async function ask(text: string, failed?: CoachChatMessage) {
    // Newest first, so the typing entry precedes the question it follows on screen.
    const asked = [
      newMessage("typing", { isTyping: true }),
      newMessage("user", { text, user: { _id: currentUserId } }),
    ];
    remove(failed);
    setRecent((messages) => [...asked, ...messages]);
    // A failure comes back as a result instead of being thrown, so `onSuccess` also handles errors
    // and clears the typing entry.
    const reply = await requestCoachReply(text, sessionId);
    return reply.kind === "ok"
      ? newMessage("coach", { text: reply.text })
      : newMessage("err", { error: true, retryText: text });
  }

  const { run, busy } = useAction(ask, {
    onSuccess: (answer) => setRecent((messages) => [answer, ...messages.filter(({ isTyping }) => !isTyping)]),
  });

  return {
    messages: [...recent, ...history.messages],
    history,
    isReplying: busy,
    // Passes on the text alone, as a second argument to `run` would mean a failed message to
    // remove.
    send: (text: string) => run(text),
    /** Only a text can be sent again. */
    retry: (failed: CoachChatMessage) => (failed.retryText ? run(failed.retryText, failed) : remove(failed)),
  };
}
