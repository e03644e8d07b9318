import { useState } from "react";

import { useAction } from "@foundation/loading/useAction";
import { usePagedList } from "@foundation/loading/usePagedList";

import { useAuthStore } from "../../shared-core/auth/useAuthStore";
import { type CoachChatMessage, newMessage } from "./messages";
import { fetchOlderMessages, requestCoachReply, type StoredMessage } from "./requests";

/** The conversation, newest first: what was said since the chat opened, then the stored history. */
export function useConversation() {
  const userId = useAuthStore(({ user }) => user?.id) || "me";
  const history = usePagedList<StoredMessage>((_, loaded) => fetchOlderMessages(userId, loaded), [userId]);
  const [recent, setRecent] = useState<CoachChatMessage[]>([]);

  async function ask(text: string, failed?: CoachChatMessage) {
    const asked = [newMessage("typing", { isTyping: true }), newMessage("user", { text, user: { _id: userId } })];
    setRecent((messages) => [...asked, ...messages.filter((message) => message !== failed)]);
    const reply = await requestCoachReply(text);
    return reply ? newMessage("coach", { text: reply }) : newMessage("err", { error: true, retryText: text });
  }

  const { run, busy } = useAction(ask, {
    onSuccess: (answer) => setRecent((messages) => [answer, ...messages.filter(({ isTyping }) => !isTyping)]),
  });

  return {
    messages: [...recent, ...history.items],
    history,
    isReplying: busy,
    send: (text: string) => run(text),
    retry: (failed: CoachChatMessage) => failed.retryText && run(failed.retryText, failed),
  };
}
