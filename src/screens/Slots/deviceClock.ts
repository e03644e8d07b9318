import { SERVER_DATE_FORMAT } from "@/services/constants";
import { dayjs } from "@/services/dates/dayjs";
import { getRegion, isRegionPakistan } from "@/services/dates/zones";

export const deviceTimeNow = () => dayjs().format(SERVER_DATE_FORMAT);

/** The zone in which slots are asked for. Without one the server answers in Pakistan time. */
export const slotTimeZone = () => (isRegionPakistan() ? undefined : getRegion());
