/*
 * Draws the submit button of the visit form inside the shared bar.
 */
import { Button } from "@/components/buttons/Button";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { feedbackColors } from "@/components/tokens/feedbackColors";

import { SubmitBar } from "../SubmitBar";

type Props = { ready: boolean; sending?: boolean; onSubmit?: () => void };

/**
 * The colour follows `ready` alone, so during a send the button is disabled yet stays orange.
 * Without `onSubmit` it serves as a placeholder while the questions load.
 */
export const VisitSubmitBar = ({ ready, sending = false, onSubmit }: Props) => (
  <SubmitBar promise="heliva will keep this feedback confidential*">
    <Button
      look="navy"
      size="large"
      commits
      color={ready ? ClassicColors.app_orange : feedbackColors.disabledButton}
      disabled={!ready || sending}
      onPress={onSubmit}
    >
      Submit Feedback
    </Button>
  </SubmitBar>
);
