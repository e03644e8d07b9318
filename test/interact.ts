import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import { sandbox } from "./sandbox";

/** Waits for a text and presses it. */
export async function press(text: string | RegExp) {
  const target = await screen.findByText(text);
  await act(async () => fireEvent.press(target));
}

/** Presses twice before anything is drawn, and once more when the request that `match` names has reached the server. */
export async function pressRepeatedly(target: Parameters<typeof fireEvent.press>[0], match: string) {
  await act(async () => {
    fireEvent.press(target);
    fireEvent.press(target);
  });
  await waitFor(() => expect(sandbox.requestsTo(match)).not.toEqual([]));
  await act(async () => fireEvent.press(target));
}

/** The form of each request to an address, oldest first. */
export const fieldsSentTo = (match: string) =>
  sandbox.requestsTo(match).map(({ fields }) => Object.fromEntries(fields));
