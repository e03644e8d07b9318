import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { createAudioPlayer } from "expo-audio";

import { holdReply } from "@test/holdReply";
import { press } from "@test/interact";
import { openRoute, startApp } from "@test/openRoute";
import { sandbox } from "@test/sandbox";

import { newMessage } from "./chat/messages";
import { fetchOlderMessages } from "./chat/requests";
import { ChatRow } from "./rows/ChatRow";

function store(from: number, to: number) {
  for (let n = from; n <= to; n++)
    sandbox.world.fitness.members[0]?.conversation.push({ role: "user", content: `Note ${n}`, ts: n });
}

async function send(text: string) {
  fireEvent.changeText(await screen.findByPlaceholderText("Ask Ruvi..."), text);
  await act(async () => fireEvent.press(screen.getByLabelText("Send message")));
}

const openChat = () => openRoute("DurAdez", { screen: "RuviChat" }, { as: "regular" });

test("a message sent while the history loads stays, and a retry waits for a pending reply", async () => {
  store(1, 2);
  const answerHistory = holdReply("/history");
  await openChat();
  await send("gibberish");
  await answerHistory();
  await screen.findByText("Note 2");
  screen.getByText("gibberish");

  const answer = holdReply("/message");
  await send("How can I sleep better?");
  await press("Retry");
  await answer();
  await screen.findByText("Better sleep");
  screen.getByText("Retry");
  expect(sandbox.requestsTo("/message")).toHaveLength(2);
});

test("older pages repeat nothing, however far new messages have pushed them", async () => {
  store(1, 15);
  await startApp({ as: "regular" });
  const first = await fetchOlderMessages("501", []);
  store(16, 37);
  const second = await fetchOlderMessages("501", first.items);
  expect(second.items.map(({ text }) => text)).toEqual([5, 4, 3, 2, 1].map((n) => `Note ${n}`));
});

test("one voice clip plays at a time, and shows how far it is", () => {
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
  const [first, second] = jest.mocked(createAudioPlayer).mock.results.map(({ value }) => value);
  expect(first.release).toHaveBeenCalled();
  screen.getByLabelText("Play voice message");

  const report = (status: object) => void act(() => second.addListener.mock.calls[0][1](status));
  report({ currentTime: 7.4, duration: 65 });
  screen.getByText("0:07");
  report({ didJustFinish: true });
  expect(screen.getAllByText("1:05")).toHaveLength(2);
});
