/*
 * Fills a route with a dead end whose back button leaves through that screen's own navigation.
 */
import { DeadEnd } from "@/components/feedback/DeadEnd";
import { GoBack, type ScreenContext } from "@/navigation/NavigationHelpers";

const TEXTS = { title: "Not available yet", message: "This part of Heliva is on its way." };

export const NotAvailableYet = (screen: ScreenContext) => <DeadEnd {...TEXTS} onBack={() => GoBack(screen)} />;
