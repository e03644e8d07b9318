/*
 * Lists the advice for a video call or a clinic visit in a folded card.
 */
import { CustomFontTextView } from "@/components/text/CustomFontTextView";

import { CollapsibleCard } from "./CollapsibleCard";

/**
 * Each text also serves as the React key of its line, so no text may appear twice within one list.
 */
const VIDEO_NOTES = [
  "Appointment confirmation details with video consultation link are sent through SMS.",
  "Please make sure you join the video call at least 5 mins before time.",
];
const CLINIC_NOTES = [
  "Appointment confirmation details are also sent through SMS.",
  "Please show the confirmation details to either doctor or receptionist when you visit the clinic.",
];

/**
 * The choice is made on each render, so the notes change if the loaded appointment turns out to be
 * of the other kind. onToggle goes straight to the card.
 */
export function ImportantNote({ isVideo, onToggle }: { isVideo: boolean; onToggle: () => void }) {
  return (
    <CollapsibleCard title="Important Note" onToggle={onToggle}>
      {(isVideo ? VIDEO_NOTES : CLINIC_NOTES).map((note) => (
        <CustomFontTextView key={note} variant="text">{`• ${note}`}</CustomFontTextView>
      ))}
    </CollapsibleCard>
  );
}
