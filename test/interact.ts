import { act, fireEvent, screen } from "@testing-library/react-native";

import { sandbox } from "./sandbox";

/** Waits for a text and presses it. */
export async function press(text: string | RegExp) {
  const target = await screen.findByText(text);
  await act(async () => fireEvent.press(target));
}

/** The form of each request to an address, oldest first. */
export const fieldsSentTo = (match: string) =>
  sandbox.requestsTo(match).map(({ fields }) => Object.fromEntries(fields));
