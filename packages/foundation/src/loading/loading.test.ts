/*
 * Tests the hooks for loading, paging and acting against a server whose replies the test holds
 * back, so that they can arrive late, out of order or after a change of user. `slowServer` numbers
 * its calls from zero as they are made, and `answer` and `fail` settle them by that number. The
 * hooks learn who is signed in from the shared `identity`, which `signIn` changes. Nothing resets
 * `user` between tests, so one that depends on a certain user signs in first.
 */
import { act, renderHook, waitFor } from "@testing-library/react-native";
import { createElement, type PropsWithChildren, useLayoutEffect, useState } from "react";

import { pause } from "../timing/pause";
import { type Identity, IdentityContext } from "./identity";
import { useAction } from "./useAction";
import { useLoad } from "./useLoad";
import { usePagedList, type Page } from "./usePagedList";

/** A request whose calls the test answers, in any order. */
function slowServer<Reply>() {
  const calls: { resolve: (reply: Reply) => void; reject: (failure: Error) => void }[] = [];
  return {
    request: jest.fn((_asked?: unknown) => new Promise<Reply>((resolve, reject) => calls.push({ resolve, reject }))),
    // The async `act` lets the reply's handlers and the renders they cause finish before the test
    // goes on. A call that was never made is passed over, and the expectation after it then fails.
    answer: (call: number, reply: Reply) => act(async () => calls[call]?.resolve(reply)),
    fail: (call: number) => act(async () => calls[call]?.reject(new Error("failed"))),
  };
}

let user: string | undefined;
const listeners = new Set<() => void>();
const identity: Identity = {
  session: () => user,
  // The part before the comma is the user and the whole is the session: "first,expired" and
  // "first,renewed" are two sessions of one user.
  userId: () => user?.split(",")[0],
  subscribe(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

const SignedIn = ({ children }: PropsWithChildren) => createElement(IdentityContext, { value: identity }, children);

const wrapper = SignedIn;

const signIn = (token: string) =>
  act(() => {
    // The token must change before the listeners are told, as they read it at once to see whether
    // anything is new.
    user = token;
    listeners.forEach((listener) => listener());
  });

describe("useLoad", () => {
  test("shows only the reply for the current inputs", async () => {
    const server = slowServer<string>();
    const { result, rerender } = renderHook((city: string) => useLoad(server.request, [city]), {
      wrapper,
      initialProps: "Lahore",
    });
    rerender("Karachi");
    // Call 0 was made for Lahore and answers after the switch, so its reply must not appear under
    // Karachi.
    await server.answer(0, "Lahore");
    expect(result.current).toMatchObject({ loading: true, data: undefined });
    await server.answer(1, "Karachi");
    expect(result.current).toMatchObject({ loading: false, data: "Karachi" });

    act(result.current.refresh);
    await server.fail(2);
    expect(result.current).toMatchObject({ refreshing: false, data: "Karachi", error: new Error("failed") });

    // With `true` the load runs behind what is shown and only `pending` tells of it. With `false`
    // the screen goes back to loading.
    act(() => result.current.renew(true));
    expect(result.current).toMatchObject({ loading: false, pending: true });
    act(() => result.current.renew(false));
    expect(result.current.loading).toBe(true);
  });

  test("drops a reply that comes just as the inputs change", async () => {
    const answers: ((reply: string) => void)[] = [];
    const { result } = renderHook(() => {
      const [city, setCity] = useState("Lahore");
      // A layout effect runs as the new city is committed, before ordinary effects, so Lahore's
      // reply arrives in the gap before they can drop the old request.
      useLayoutEffect(() => {
        if (city === "Karachi") answers[0]?.("Lahore");
      }, [city]);
      return { setCity, ...useLoad(() => new Promise<string>((resolve) => answers.push(resolve)), [city]) };
    });
    // Under `act`, React would leave no gap between showing the new inputs and running their effects.
    Reflect.set(globalThis, "IS_REACT_ACT_ENVIRONMENT", false);
    result.current.setCity("Karachi");
    await pause(50);
    // One request per city was made. Karachi's is never answered, so the screen must still be
    // loading, without Lahore's data.
    expect(answers).toHaveLength(2);
    expect(result.current).toMatchObject({ loading: true, data: undefined });
  });

  test("asks again when the reply may lack what an update has changed meanwhile", async () => {
    const server = slowServer<string[]>();
    const { result } = renderHook(() => useLoad(server.request, []), { wrapper });
    await server.answer(0, ["watch", "ring"]);
    act(result.current.revalidate);
    // The update removes "watch" while call 1 is on its way. That reply still contains it and
    // would bring it back, so it is dropped, and call 2 supplies the list.
    act(() => result.current.update(() => ["ring"]));
    await server.answer(1, ["watch", "ring"]);
    expect(result.current.data).toEqual(["ring"]);
    await server.answer(2, ["ring", "scale"]);
    expect(result.current.data).toEqual(["ring", "scale"]);
  });

  test("keeps what a user sees when they sign in again, and brings it up to date", async () => {
    signIn("first,expired");
    const server = slowServer<string>();
    const { result } = renderHook(() => useLoad(server.request, []), { wrapper });
    await server.answer(0, "before");
    signIn("first,renewed");
    // The user is the same, so the data stays in view and `loading` remains false while call 1
    // runs.
    expect(result.current).toMatchObject({ loading: false, pending: true, data: "before" });
    await server.answer(1, "after");
    expect(result.current).toMatchObject({ pending: false, data: "after" });
  });

  test("nothing of one user reaches the next, or a closed screen", async () => {
    const server = slowServer<string>();
    const onSuccess = jest.fn();
    const { result, unmount } = renderHook(() => useLoad(server.request, [], { onSuccess, keepPrevious: true }), {
      wrapper,
    });
    await server.answer(0, "first user's");
    act(result.current.refresh);
    signIn("second");
    // Call 1 is the first user's refresh, and signing in as "second" has made call 2. Even
    // `keepPrevious` must not carry data from one user to the next.
    await server.answer(1, "first user's, late");
    expect(result.current).toMatchObject({ loading: true, data: undefined });

    unmount();
    await server.answer(2, "second user's");
    // Neither the late reply nor the one after the screen closed may reach the handler.
    expect(onSuccess.mock.calls).toEqual([["first user's"]]);
  });
});

test("usePagedList asks for each page once, repeats a failed one, and drops one that a refresh overtook", async () => {
  const server = slowServer<Page<string>>();
  const { result } = renderHook(() => usePagedList(server.request, [], { keyOf: String }), { wrapper });
  await server.answer(0, { items: ["a"], hasMore: true });

  // Both calls come before the next render, so the guard against a second request cannot rely on
  // rendered state.
  act(() => [1, 2].forEach(result.current.loadMore));
  await server.fail(1);
  expect(result.current).toMatchObject({ items: ["a"], loadingMore: false });
  act(result.current.loadMore);
  // The server sends "a" again on page 2. Its key is already in the list, so only "b" is added.
  await server.answer(2, { items: ["a", "b"], hasMore: true });
  expect(result.current.items).toEqual(["a", "b"]);

  act(result.current.loadMore);
  act(result.current.refresh);
  await server.answer(4, { items: ["z"], hasMore: false });
  // Page 3 of the old list answers after the refresh has replaced it, and "c" must not be added
  // behind "z".
  await server.answer(3, { items: ["c"], hasMore: true });
  act(result.current.loadMore);
  expect(result.current).toMatchObject({ items: ["z"], loadingMore: false, refreshing: false });
  // Page 2 appears twice because its first request failed. The final 1 is the refresh, and the
  // last `loadMore` asks for nothing, as `hasMore` is false.
  expect(server.request.mock.calls.map(([page]) => page)).toEqual([1, 2, 2, 3, 1]);
});

test("usePagedList keeps its length while it is in view, and starts over otherwise", async () => {
  // `version` is read at each call, so the test can change what the server holds between loads.
  const fetchPage = jest.fn(async (page: number) => ({ items: [`${page} of ${version}`], hasMore: page < 3 }));
  let version = "old";
  const { result } = renderHook(() => usePagedList(fetchPage, [], { keyOf: String }), { wrapper });
  await waitFor(() => expect(result.current.hasMore).toBe(true));
  await act(async () => result.current.loadMore());

  version = "new";
  // With `true` both loaded pages are fetched again, so the list does not shrink under the user.
  // Without it only the first page is.
  await act(async () => result.current.revalidate(true));
  expect(result.current).toMatchObject({ items: ["1 of new", "2 of new"], hasMore: true });
  await act(async () => result.current.revalidate());
  expect(result.current.items).toEqual(["1 of new"]);
});

test.each([
  ["told apart by their keys", String],
  ["without keys", undefined],
])("usePagedList ends when the server repeats a page of rows %s", async (_, keyOf) => {
  // This server claims to have more for ever, so the list must notice by itself that a page
  // brought nothing new.
  const request = jest.fn(async () => ({ items: ["a", "b"], hasMore: true }));
  const { result } = renderHook(() => usePagedList(request, [], { keyOf }), { wrapper });
  await waitFor(() => expect(result.current.hasMore).toBe(true));

  await act(async () => result.current.loadMore());
  await act(async () => result.current.loadMore());

  expect(result.current).toMatchObject({ items: ["a", "b"], hasMore: false });
  // The calls are for the first page and its repeat. The second `loadMore` comes after the list
  // has ended and sends nothing.
  expect(request).toHaveBeenCalledTimes(2);
});

test("useAction ignores a second press while busy, and is ready again after a failure", async () => {
  const server = slowServer<string>();
  const handlers = { onSuccess: jest.fn(), onError: jest.fn() };
  const { result } = renderHook(() => useAction(server.request, handlers), { wrapper });

  act(() => [1, 2].forEach((press) => result.current.run(press)));
  expect(result.current.busy).toBe(true);
  await server.fail(0);
  act(() => result.current.run(3));
  await server.answer(1, "booked");

  // Press 2 fell while press 1 was busy and is dropped, not queued. Press 3 gets through, as the
  // failure has ended the busy state.
  expect(server.request.mock.calls).toEqual([[1], [3]]);
  expect(handlers.onError).toHaveBeenCalledTimes(1);
  expect(handlers.onSuccess).toHaveBeenCalledWith("booked");
  expect(result.current.busy).toBe(false);
});

// The rows give the next token and what the handler should be told. "first, again" is still the
// user "first", so the outcome arrives.
test.each([
  ["does not reach another user who has signed in meanwhile", "second", []],
  ["reaches its user in a new session", "first, again", [["for the first"]]],
])("an action's outcome %s", async (_, next, told) => {
  signIn("first");
  const server = slowServer<string>();
  const onSuccess = jest.fn();
  const { result } = renderHook(() => useAction(server.request, { onSuccess }), { wrapper });
  act(() => result.current.run());
  signIn(next);
  await server.answer(0, "for the first");
  expect(onSuccess.mock.calls).toEqual(told);
});

test("a failure in the session before is not taken for the end of the new one", async () => {
  signIn("first");
  const server = slowServer();
  const onFailedAction = jest.fn();
  const { result } = renderHook(() => useAction(server.request, { onError: jest.fn() }), {
    wrapper: ({ children }: PropsWithChildren) =>
      createElement(IdentityContext, { value: { ...identity, onFailedAction } }, children),
  });
  act(() => result.current.run());
  await server.fail(0);
  act(() => result.current.run());
  signIn("first, again");
  await server.fail(1);
  // The one call is for the first failure. The second action began before the new sign-in, so its
  // failure says nothing about the session that runs now.
  expect(onFailedAction).toHaveBeenCalledTimes(1);
});

test("a load whose session has ended runs again in the renewed one, and fails there if that is refused too", async () => {
  signIn("first");
  const server = slowServer<string>();
  const onError = jest.fn();
  const renewSession = jest.fn(async () => {
    // Keeps the part before the comma, so the same user goes on in a new session.
    signIn(`${user}, again`);
    return true;
  });
  const { result } = renderHook(() => useLoad(server.request, [], { onError }), {
    wrapper: ({ children }: PropsWithChildren) =>
      createElement(IdentityContext, { value: { ...identity, renewSession } }, children),
  });
  await server.fail(0);
  // The first refusal leads to a renewal, so the screen hears of no error and goes on loading.
  expect(onError).not.toHaveBeenCalled();
  expect(result.current.loading).toBe(true);
  await server.fail(1);
  expect(onError).toHaveBeenCalledTimes(1);
  // The second refusal is reported instead of renewed, as a server that always refuses would
  // otherwise keep the load going round without end.
  expect(renewSession).toHaveBeenCalledTimes(1);
});
