import { act, fireEvent, screen } from "@testing-library/react-native";

import { seededAccount } from "@sandbox/accounts/seed";
import { holdReply } from "@test/holdReply";
import { openRoute } from "@test/openRoute";
import { sandbox } from "@test/sandbox";

async function pressFirst(name: string) {
  const [button] = await screen.findAllByRole("button", { name });
  await act(async () => button && fireEvent.press(button));
}

test("a topic that is followed while the topics load stays followed", async () => {
  seededAccount(sandbox.world.accounts, "regular").followedTopicIds = [1];
  const answerEntry = holdReply("user_preferences");
  const answerSync = holdReply("user_preferences");
  const allCategories = [
    { category_id: 1, category_name: "Heart Health", selected: true },
    { category_id: 6, category_name: "Sleep" },
  ];
  await openRoute("HealthZone", undefined, { as: "regular", state: { healthzoneCategories: { allCategories } } });
  await answerEntry();

  await pressFirst("Choose topics");
  await pressFirst("Follow Sleep");
  await answerSync();
  await screen.findByRole("button", { name: "Followed Sleep" });
});
