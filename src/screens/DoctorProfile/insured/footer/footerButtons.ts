/*
 * Turns the button entries offered by the server into the footer's own records, filling gaps in
 * their names from a fixed table.
 */
import type { StickyButton } from "@/model/doctorProfile";

const KINDS = [
  { id: "CALL_NOW", label: "Call Now", eventName: "Call Now" },
  { id: "WHATSAPP", label: "Book via WhatsApp", eventName: "WhatsApp" },
  { id: "BOOK", label: "Book Appointment", eventName: "Book Appointment" },
] as const;

export interface FooterButton {
  id: (typeof KINDS)[number]["id"];
  label: string;
  eventName: string;
  uri: string | undefined;
}

/** The server's buttons in its order, less unknown ones and a WhatsApp button without a link. */
export const getVisibleStickyButtons = (offered: StickyButton[] | undefined): FooterButton[] =>
  (Array.isArray(offered) ? offered : []).flatMap((button) => {
    // Ids are compared in upper case, so "call_now" finds CALL_NOW, and an entry without an id
    // matches nothing and is dropped.
    const kind = KINDS.find(({ id }) => id === button.id?.toUpperCase());
    if (!kind || (kind.id === "WHATSAPP" && !button.uri)) return [];
    // A name of only spaces trims to an empty string, which then gives way to the default label
    // and event name.
    const name = button.name?.trim();
    return { id: kind.id, label: name || kind.label, eventName: name || kind.eventName, uri: button.uri };
  });
