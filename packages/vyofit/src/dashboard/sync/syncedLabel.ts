/**
 * Reads the text of a sync time into milliseconds and words the age of such a time.
 */
const ZONE = /(z|[+-]\d\d:?\d\d)$/i;
const DATE_AND_TIME = /^(\d{4}-\d\d-\d\d)[ T](\d\d:\d\d(?::\d\d)?)/;

/** A time without a zone is the phone's local time. */
export function parseSyncedAt(text: string | null | undefined) {
  const trimmed = text?.trim() ?? "";
  const [, date, time] = DATE_AND_TIME.exec(trimmed) ?? [];
  // Brings the zone into ISO form for Date.parse: "+0500" becomes "+05:00" and "z" becomes "Z".
  const zone = (ZONE.exec(trimmed)?.[0] ?? "").toUpperCase().replace(/(\d\d)(\d\d)/, "$1:$2");
  return Date.parse(date ? `${date}T${time}${zone}` : trimmed) || null;
}

export function formatSyncedLabel(syncedAt: number | null, now: number) {
  if (!syncedAt) return null;
  // Rounded down, so 3599 seconds are 59 minutes. A time ahead of the clock gives a negative
  // number and reads "just now".
  const minutes = Math.floor((now - syncedAt) / 60_000);
  const hours = Math.floor(minutes / 60);
  if (minutes < 1) return "Last synced just now";
  if (minutes < 60) return `Last synced ${minutes}m ago`;
  return hours < 24 ? `Last synced ${hours}h ago` : `Last synced ${Math.floor(hours / 24)}d ago`;
}
