import type { ComponentType } from "react";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { SafeAreaProvider } from "react-native-safe-area-context";

import { ToastHost } from "@/components/feedback/ToastHost";
import { StoreProvider } from "@/state/StoreProvider";
import { lazyScreen } from "@foundation/screen/lazyScreen";

import { useNotificationService } from "./push/useNotificationService";

/** A screen as the root of a window of its own, which has no navigator and may open before the store is restored. */
export function ownWindow(load: () => Promise<ComponentType>) {
  const Content = lazyScreen(load);

  return function OwnWindow() {
    useNotificationService();
    return (
      <GestureHandlerRootView>
        <SafeAreaProvider>
          <StoreProvider>
            <Content />
          </StoreProvider>
          <ToastHost inModal />
        </SafeAreaProvider>
      </GestureHandlerRootView>
    );
  };
}
