import { SafeAreaProvider } from "react-native-safe-area-context";

import { DeadEnd } from "@/components/feedback/DeadEnd";
import { GoBack, type ScreenContext } from "@/navigation/NavigationHelpers";
import { exitApp } from "@platform/backKey";

const TEXTS = { title: "Not available yet", message: "This part of Heliva is on its way." };

export const NotAvailableYet = (screen: ScreenContext) => <DeadEnd {...TEXTS} onBack={() => GoBack(screen)} />;

/** For a window of its own, which has no providers and no navigator. */
export const NotAvailableWindow = () => (
  <SafeAreaProvider>
    <DeadEnd {...TEXTS} onBack={exitApp} />
  </SafeAreaProvider>
);
