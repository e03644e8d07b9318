/*
 * Confirms that feedback was sent, in a sheet whose buttons depend on asksForRating. Both buttons
 * close it through onClose, which belongs to the parent's state, and onClosed passes through to
 * Sheet untouched.
 */
import { Button } from "@/components/buttons/Button";
import { Outcome } from "@/components/feedback/Outcome";
import { Sheet } from "@/components/sheets/Sheet";
import { openLink } from "@platform/links";
import { log } from "@platform/log";
import { settings } from "@platform/settings";

type Props = {
  visible: boolean;
  /** Someone who has just complained is not asked for a rating. */
  asksForRating: boolean;
  onClose: () => void;
  /** However the sheet is closed, the form is left. */
  onClosed: () => void;
};

const TITLE = "Feedback submitted successfully!";

export function SheetView({ asksForRating, ...sheet }: Props) {
  // The sheet closes without waiting for the link. A store page that fails to open therefore
  // leaves a warning in the log and does not hold anyone here.
  function rateUs() {
    openLink(settings.STORE_PAGE_URL).catch((error: unknown) => log.warn("Could not open the store:", error));
    sheet.onClose();
  }

  return (
    <Sheet {...sheet} label={TITLE}>
      <Outcome title={TITLE} description="We will try our best to ensure your best experience on the App">
        {asksForRating && (
          <Button look="primary" size="large" commits onPress={rateUs}>
            Rate us on Playstore
          </Button>
        )}
        <Button look="secondary" size="large" commits onPress={sheet.onClose}>
          {asksForRating ? "Remind me Later" : "Back to home"}
        </Button>
      </Outcome>
    </Sheet>
  );
}
