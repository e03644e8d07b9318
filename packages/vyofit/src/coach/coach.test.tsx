/*
 * Exercises the coach's chat against a sandboxed service, mostly through the real screen: loading
 * and paging the history, sending, retrying, changing accounts and voice clips. Tests first fill
 * the stored conversation or set up a held, failing or missing reply, then act as the user would
 * and check what is shown and which requests went out.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { createAudioPlayer } from "expo-audio";

import { openDestination } from "@/navigation/NavigationService";
import { fitSession } from "@sandbox/fitness/authRoutes";
import { holdReply } from "@test/holdReply";
import { press } from "@test/interact";
import { neverAnswer } from "@test/neverAnswer";
import { openRoute, startApp } from "@test/openRoute";
import { sandbox } from "@test/sandbox";

import { useAuthStore } from "../shared-core/auth/useAuthStore";
import { requestCoachVoiceReply } from "./chat/coachReplies";
import { fetchOlderMessages } from "./chat/historyPages";
import { generateSessionId, newMessage } from "./chat/messages";
import { RuviInputBar } from "./chat/RuviInputBar";
import { ChatRow } from "./rows/ChatRow";

/**
 * Adds notes numbered `from` to `to`, both included, oldest first. The number is also the
 * timestamp, so it must start above 0: an entry whose `ts` is 0 is dropped when read.
 */
function store(from: number, to: number) {
  for (let n = from; n <= to; n++)
    sandbox.world.fitness.members[0]?.conversation.push({ role: "user", content: `Note ${n}`, ts: n });
}

/**
 * Waits for the field, as the screen may still be opening. The asynchronous `act` lets the state
 * changes that follow the press settle.
 */
async function send(text: string) {
  fireEvent.changeText(await screen.findByPlaceholderText("Ask Ruvi..."), text);
  await act(async () => fireEvent.press(screen.getByLabelText("Send message")));
}

// Restores the clock even when a test that faked it fails midway.
afterEach(() => jest.useRealTimers());

const openChat = () => openRoute("DurAdez", { screen: "RuviChat" }, { as: "regular" });

test("a message sent while the history loads stays, and a retry waits for a pending reply", async () => {
  store(1, 2);
  // Held before the chat opens, so that the first message is sent while the history is still on
  // its way.
  const answerHistory = holdReply("/history");
  await openChat();
  await send("gibberish");
  await answerHistory();
  await screen.findByText("Note 2");
  screen.getByText("gibberish");

  const answer = holdReply("/message");
  await send("How can I sleep better?");
  // Retries the unanswered "gibberish" while the second question is pending. The press must have
  // no effect: its Retry is still there afterwards, and only the two sent messages reached the
  // service.
  await press("Retry");
  await answer();
  await screen.findByText("Better sleep");
  screen.getByText("Retry");
  expect(sandbox.requestsTo("/message")).toHaveLength(2);
});

test("the coach answers at the second try when the session had ended", async () => {
  await openChat();
  await screen.findByText("Just ask me anything!");
  // Empties the member's tokens in place, which ends the session behind the app's back. The first
  // send then fails and sets off a new login.
  sandbox.world.fitness.members[0]?.tokens.splice(0);
  await send("How can I sleep better?");
  // The retry has to wait for this login, or it could go out with the ended session.
  await waitFor(() => expect(sandbox.requestsTo("/auth/login")).toHaveLength(1));
  await press("Retry");
  await screen.findByText("Better sleep");
});

test.each(["http-500", "refuse", "empty"] as const)(
  "a history that meets %s says so, and comes later without repeating what was said meanwhile",
  async (mode) => {
    store(1, 2);
    // Only the first request fails, so "Try again" can succeed.
    sandbox.faults = [{ match: "/history", mode, times: 1 }];
    await openChat();
    await screen.findByText("Failed to load chat history");
    // A failed history must not pass for an empty one, which would show the welcome.
    expect(screen.queryByText("Just ask me anything!")).toBeNull();

    await send("How can I sleep better?");
    await screen.findByText("Better sleep");
    await press("Try again");
    await screen.findByText("Note 2");
    // One question and one answer: the stored copies, which have other ids, are not shown again,
    // and the failure notice is gone.
    expect(screen.getAllByText(/^(How can I sleep better\?|Better sleep|Failed to load.*)$/)).toHaveLength(2);
  },
);

test("earlier messages that failed to load are asked for again only by a press", async () => {
  // Fifteen notes are more than one page of 10, so there is something earlier to load.
  store(1, 15);
  await openChat();
  await screen.findByText("Note 15");
  const list = screen.getByLabelText("Conversation");
  sandbox.faults = [{ match: "/history", mode: "http-500", times: 1 }];
  await act(async () => fireEvent(list, "endReached"));
  await screen.findByText("Failed to load chat history");
  // Reaching the end again after the failure asks for nothing, so the count stays at 2: the first
  // page and the failed one. Only the press makes it 3.
  await act(async () => fireEvent(list, "endReached"));
  expect(sandbox.requestsTo("/history")).toHaveLength(2);
  await press("Try again");
  await waitFor(() => expect(sandbox.requestsTo("/history")).toHaveLength(3));
});

test("a reply that never comes ends in the error bubble", async () => {
  await openChat();
  await screen.findByText("Just ask me anything!");
  neverAnswer("/message");
  // Faked only after the chat has opened, so that the opening runs on real time. With
  // `advanceTimers` the faked clock still moves along by itself.
  jest.useFakeTimers({ advanceTimers: true });
  await send("Are you there?");
  screen.getByLabelText("Ruvi is typing");
  // As long as the time limit of a request to the coach; a longer limit there needs a longer wait
  // here.
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  screen.getByText("Retry");
});

test("the next account's chat shows nothing of the last one's, not even a late reply", async () => {
  store(1, 2);
  await openChat();
  await screen.findByText("Note 2");
  // Keeps the reply back until the other account's chat is open.
  const answer = holdReply("/message");
  await send("How can I sleep better?");
  fireEvent.changeText(screen.getByPlaceholderText("Ask Ruvi..."), "An unsent draft");

  await act(async () => useAuthStore.setState(fitSession(sandbox.world, "password")));
  await act(async () => openDestination({ name: "DurAdez", params: { screen: "RuviChat" } }));
  // The greeting with the new name proves that the switch is complete before the late reply is let
  // go.
  await screen.findByText(/^Good \w+, Bilal Ahmed$/);
  await answer();
  // Hidden elements count too, so a screen left mounted beneath the visible one would also be
  // caught.
  expect(screen.queryAllByText(/Note|Better sleep|unsent/, { includeHiddenElements: true })).toEqual([]);
});

test("the input bar offers its microphone only while nothing is typed", () => {
  const [onSend, onMicPress] = [jest.fn(), jest.fn()];
  render(<RuviInputBar onSend={onSend} onMicPress={onMicPress} />);
  const type = (text: string) => fireEvent.changeText(screen.getByPlaceholderText("Ask Ruvi..."), text);

  // Blanks alone leave the microphone in place.
  type("  ");
  fireEvent.press(screen.getByLabelText("Voice input"));
  expect(onMicPress).toHaveBeenCalledTimes(1);
  type(" Two\nlines ");
  expect(screen.queryByLabelText("Voice input")).toBeNull();
  fireEvent.press(screen.getByLabelText("Send message"));
  // The outer blanks are cut and the inner line break is kept.
  expect(onSend).toHaveBeenCalledWith("Two\nlines");
});

test("a clip gets a spoken reply, or an error whose bubble offers a retry", async () => {
  await startApp({ as: "regular" });
  const ask = () => requestCoachVoiceReply("file:///clip.m4a", 4, generateSessionId());
  expect(await ask()).toEqual({ kind: "voice", audioUri: expect.stringMatching(/^data:/), duration: 4 });
  // Without `times`, unlike the faults above that strike once.
  sandbox.faults = [{ match: "/voice", mode: "drop" }];
  expect(await ask()).toEqual({ kind: "error" });

  // The bubble is rendered by itself from a message that has a clip to retry but no text.
  render(
    <ChatRow
      currentMessage={newMessage("err", { error: true, retryVoiceUri: "file:///clip.m4a" })}
      onRetry={jest.fn()}
    />,
  );
  screen.getByText("Retry");
});

test("older pages repeat nothing, however far new messages have pushed them", async () => {
  store(1, 15);
  await startApp({ as: "regular" });
  // The user has said nothing in this query, so only the loaded messages decide what counts as
  // new.
  const query = { currentUserId: "501", pageSize: 10, saidSinceOpening: () => [] };
  const first = await fetchOlderMessages(query, []);
  // The first page held notes 15 to 6. With 22 more, page 2 holds 27 to 18 and page 3 holds 17 to
  // 8, none of them older than note 6. The search goes on to page 4, with 7 to 1, of which 7 is
  // newer and 6 already loaded.
  store(16, 37);
  const second = await fetchOlderMessages(query, first.items);
  expect(second.items.map(({ text }) => text)).toEqual([5, 4, 3, 2, 1].map((n) => `Note ${n}`));
});

test("one voice clip plays at a time, and shows how far it is", () => {
  // `newMessage` makes the coach the author by default, so the user's clip has to name its own.
  const clip = (kind: "user" | "coach") =>
    newMessage(kind, {
      voice: true,
      audioUri: `file:///${kind}.m4a`,
      audioDuration: 65,
      ...(kind === "user" && { user: { _id: "me" } }),
    });
  const rows = [clip("user"), clip("coach"), newMessage("typing", { isVoiceIndicator: true })];
  render(
    <>
      {rows.map((message) => (
        <ChatRow key={message._id} currentMessage={message} onRetry={jest.fn()} />
      ))}
    </>,
  );
  fireEvent.press(screen.getByLabelText("Play voice message"));
  fireEvent.press(screen.getByLabelText("Play voice reply"));
  // The players in the order they were made: the user's clip, then the coach's.
  const [first, second] = jest.mocked(createAudioPlayer).mock.results.map(({ value }) => value);
  expect(first.release).toHaveBeenCalled();
  // The first clip offers to play again, so it has stopped.
  screen.getByLabelText("Play voice message");

  // Plays the part of the audio player by calling the listener that the second row registered with
  // it.
  const report = (status: object) => void act(() => second.addListener.mock.calls[0][1](status));
  report({ currentTime: 7.4, duration: 65 });
  // 7.4 seconds are shown as whole seconds.
  screen.getByText("0:07");
  report({ didJustFinish: true });
  // Once finished, the second clip shows its full 65 seconds again, as the first one does, hence
  // two matches.
  expect(screen.getAllByText("1:05")).toHaveLength(2);
});
