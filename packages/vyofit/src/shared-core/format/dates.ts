import dayjs from "dayjs";

/** The local calendar day. */
export const formatDateForApi = (date: Date) => dayjs(date).format("YYYY-MM-DD");
