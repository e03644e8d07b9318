/*
 * Hosts the navigation container and keeps the rest of the app informed about it. Until the first
 * state is known there is only a fallback screen. Once the container reports ready, handleReady
 * sets the shared ready flag, mounts the listener and reports the first screen; later state
 * changes report theirs.
 */
import { DefaultTheme, type InitialState, NavigationContainer } from "@react-navigation/native";
import { useEffect, useState } from "react";

import { FallbackScreen } from "@/components/feedback/FallbackScreen";
import { Colors } from "@/components/tokens/Colors";
import { isReadyRef, navigationRef } from "@/navigation/NavigationService";
import { ClarityService } from "@/services/analytics/ClarityService";
import { useAppSelector } from "@/state/hooks";
import { LazyFallback } from "@foundation/screen/lazyScreen";
import { onBackKey } from "@platform/backKey";
import { muteWarning } from "@platform/log/muteWarning";

import { NavigationListener } from "./NavigationListener";
import { RootStack } from "./stacks/RootStack";

// Some routes take a callback or a sign-in confirmation. That is safe here: the stack is never stored or restored.
muteWarning("Non-serializable values were found in the navigation state");

const THEME = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: Colors.background.additional.white } };

const WHILE_LOADING = <FallbackScreen />;

const reportScreen = () => ClarityService.setScreenName(navigationRef.getCurrentRoute()?.name);

/**
 * The result tells the back key whether a step was taken. At the root of the stack it is false.
 */
function stepBack() {
  const canGoBack = navigationRef.isReady() && navigationRef.canGoBack();
  if (canGoBack) navigationRef.goBack();
  return canGoBack;
}

function setReady(ready: boolean) {
  isReadyRef.current = ready;
}

export function Router({ firstState }: { firstState: InitialState | undefined }) {
  const userId = useAppSelector((state) => state.user.user.ID);
  const [listening, setListening] = useState(false);

  // Registered before any screen exists, so every screen's own handler is asked first.
  useEffect(() => onBackKey(stepBack), []);
  // Only the cleanup matters: after unmounting, the shared flag must not go on claiming a ready
  // container.
  useEffect(() => () => setReady(false), []);
  useEffect(() => {
    if (userId) ClarityService.identifyUser(userId);
  }, [userId]);

  function handleReady() {
    setReady(true);
    // The listener navigates through the ref, so it may mount only once the container can take
    // commands.
    setListening(true);
    // The container does not call onStateChange for its initial state.
    reportScreen();
  }

  // The container reads initialState only when it mounts, so a state that came later would be
  // ignored.
  if (!firstState) return <FallbackScreen />;
  return (
    <NavigationContainer
      ref={navigationRef}
      initialState={firstState}
      theme={THEME}
      documentTitle={{ enabled: false }}
      onReady={handleReady}
      onStateChange={reportScreen}
    >
      {listening && <NavigationListener />}
      <LazyFallback value={WHILE_LOADING}>
        <RootStack />
      </LazyFallback>
    </NavigationContainer>
  );
}
