/*
 * Checks that choosing topics and loading them do not get in each other's way, by holding server
 * replies back and releasing them at chosen moments.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";

import { seededAccount } from "@sandbox/accounts/seed";
import { holdReply } from "@test/holdReply";
import { openRoute } from "@test/openRoute";
import { phone } from "@test/phone";
import { sandbox } from "@test/sandbox";

/**
 * The topic menu can appear twice, above the feed and above the trending posts, so several buttons
 * may share the name.
 */
async function pressFirst(name: string) {
  const [button] = await screen.findAllByRole("button", { name });
  await act(async () => button && fireEvent.press(button));
}

const open = () => openRoute("HealthZone", undefined, { as: "regular", state: { healthzoneCategories: STORED } });
const STORED = { allCategories: [{ category_id: 6, category_name: "Sleep" }] };

beforeEach(() => {
  seededAccount(sandbox.world.accounts, "regular").followedTopicIds = [1];
});

test("the topics can be chosen once they have loaded, as closing their sheet saves them all", async () => {
  const answerEntry = holdReply("user_preferences");
  // The entry screen and then the feed ask for the same preferences, so two replies are held; the
  // button must stay disabled until the second.
  const answerSync = holdReply("user_preferences");
  await open();
  await answerEntry();
  expect((await screen.findAllByRole("button", { name: "Choose topics" }))[0]).toBeDisabled();

  await answerSync();
  await pressFirst("Choose topics");
  await screen.findByRole("button", { name: "Followed Heart Health" });
});

test("a topic that is followed while the topics are renewed stays followed", async () => {
  await open();
  await screen.findByText("Five small habits that help your heart");
  // Held so that the topic is followed first and the renewal's answer arrives afterwards.
  const answerRenewal = holdReply("user_preferences");
  await phone.putAwayFor(60_000);

  await pressFirst("Choose topics");
  await pressFirst("Follow Sleep");
  await answerRenewal();
  await screen.findByRole("button", { name: "Followed Sleep" });
});
