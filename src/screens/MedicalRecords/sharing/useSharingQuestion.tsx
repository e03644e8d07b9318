/*
 * Keeps one pending offer in state and turns a yes into one sharing request. `ask` stores a record
 * with its doctors, which makes the dialog visible; declining clears them, and accepting clears
 * them and then runs the request, whose result goes to `sharingOutcome`.
 */
import { useState } from "react";

import { SHARE_MEDICAL_RECORD } from "@/api/medicalRecords";
import { Colors } from "@/components/tokens/Colors";
import type { ServerId } from "@/model/flags";
import { SHARE_MEDICAL_RECORD_MESSAGE, SHARE_MEDICAL_RECORD_TITLE } from "@/services/texts/messages";
import { useToken } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";

import { Confirmation } from "../Confirmation";
import { sharingOutcome } from "./sharingOutcome";

/** Offers a new record to the doctors who hold similar ones. The caller draws `dialog`. */
export function useSharingQuestion(onChanged: () => void) {
  const token = useToken();
  // Undefined means that no question is open, so visibility needs no flag of its own.
  const [offer, setOffer] = useState<{ recordId: ServerId; doctorIds: string }>();
  const close = () => setOffer(undefined);
  const sharing = useAction(SHARE_MEDICAL_RECORD, sharingOutcome(onChanged));

  function accept() {
    close();
    // `offer` is the value of this render. It is still set after `close()`, which only schedules a
    // new state.
    if (offer) sharing.run(offer.recordId, offer.doctorIds, 1, token);
  }

  return {
    ask: (recordId: ServerId, doctorIds: string) => setOffer({ recordId, doctorIds }),
    dialog: (
      <Confirmation
        visible={offer !== undefined}
        title={SHARE_MEDICAL_RECORD_TITLE}
        message={SHARE_MEDICAL_RECORD_MESSAGE}
        accept={{ text: "YES", color: Colors.content.success.default, onPress: accept }}
        declineText="NO"
        onDecline={close}
      />
    ),
  };
}
