import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import { holdReply } from "./holdReply";
import { sandbox } from "./sandbox";

/** Waits for a text and presses it. */
export async function press(text: string | RegExp) {
  const target = await screen.findByText(text);
  await act(async () => fireEvent.press(target));
}

/** Picks the country of a patient's phone number, such as "China (+86)". */
export async function pickCountry(country: string) {
  fireEvent.press(screen.getByLabelText("Country code +92"));
  fireEvent.changeText(await screen.findByLabelText("Search by country or code"), country.replace(/ .*/, ""));
  await press(country);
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

/** Presses repeatedly while the answer is kept back, runs `meanwhile`, and expects one request to `match`. */
export async function pressOnSlowServer(
  target: ReturnType<typeof screen.getByText>,
  match: string,
  meanwhile?: () => unknown,
) {
  const answer = holdReply(match);
  const earlier = sandbox.requestsTo(match).length;

  await pressRepeatedly(target, match);
  await waitFor(() => expect(sandbox.requestsTo(match).length).toBeGreaterThan(earlier));
  await meanwhile?.();
  await answer();
  expect(sandbox.requestsTo(match)).toHaveLength(earlier + 1);
}

/** The form of each request to an address, oldest first. */
export const fieldsSentTo = (match: string) =>
  sandbox.requestsTo(match).map(({ fields }) => Object.fromEntries(fields));
