import { useState } from "react";
import { StyleSheet } from "react-native";

import { ErrorDialog } from "@/components/dialogs/ErrorDialog";
import type { DialNumber } from "@/model/doctor";
import { requestCallPhonePermission } from "@/services/device/calls";
import { INSURED_CALL_BUTTON_ALERT_MESSAGE } from "@/services/texts/messages";

import { CallNumbersSheet } from "./CallNumbersSheet";

interface Options {
  numbers: DialNumber[] | null | undefined;
  /** First warns that the health plan does not cover a booking made by phone. */
  warnInsured?: boolean;
  /** A call has been started: to the only number, or to one picked in the sheet. */
  onCall: (how: "only" | "picked") => void;
  onNoNumber?: () => void;
}

/** Calls a doctor's clinic, asking which number when there are several. Draw `prompts` outside any pressable. */
export function useClinicCall({ numbers, warnInsured = false, onCall, onNoNumber }: Options) {
  const [prompt, setPrompt] = useState<"warning" | "numbers">();
  const close = () => setPrompt(undefined);

  function dial(phone: DialNumber["phone"], how: "only" | "picked") {
    close();
    void requestCallPhonePermission(phone);
    onCall(how);
  }

  function chooseNumber() {
    const [first, second] = numbers ?? [];
    if (second) return setPrompt("numbers");
    if (first?.phone) return dial(first.phone, "only");
    close();
    onNoNumber?.();
  }

  return {
    start: () => (warnInsured ? setPrompt("warning") : chooseNumber()),
    prompts: (
      <>
        <ErrorDialog
          visible={prompt === "warning"}
          title="Alert"
          message={INSURED_CALL_BUTTON_ALERT_MESSAGE}
          firstButtonText="Call Anyway"
          firstButtonPressed={chooseNumber}
          firstButtonStyle={styles.callAnyway}
          closeDialog={close}
        />
        <CallNumbersSheet
          visible={prompt === "numbers"}
          numbers={numbers ?? []}
          onItemClick={(phone) => dial(phone, "picked")}
          onClose={close}
        />
      </>
    ),
  };
}

const styles = StyleSheet.create({
  callAnyway: { width: "70%" },
});
