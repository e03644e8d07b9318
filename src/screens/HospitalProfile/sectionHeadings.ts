import type { HospitalRecord } from "@/model/hospital";

export const offerOf = ({ offer }: HospitalRecord) => (offer?.title ? offer : undefined);

const always = () => true;

/** In the order of the page. */
const SECTIONS = [
  { key: "hospital_specialization", value: "Specializations", hasTab: always },
  { key: "hospital_doctors", value: "Doctors", hasTab: always },
  { key: "offer", value: "Offers", hasTab: offerOf },
  { key: "services", value: "Services", hasTab: ({ services }) => services },
  { key: "facilities", value: "Facilities", hasTab: ({ facilities }) => facilities },
  { key: "timings", value: "Location & Timings", hasTab: ({ timings, address }) => timings !== null || address },
  { key: "about", value: "About", hasTab: ({ about }) => about },
] as const satisfies { key: string; value: string; hasTab: (hospital: HospitalRecord) => unknown }[];

/** The tab strip is left out: it stays in view, so a section's offset puts it right under the strip. */
export const PAGE_BLOCKS = ["top" as const, ...SECTIONS.map(({ key }) => key)];

export const sectionHeadings = (hospital: HospitalRecord) => SECTIONS.filter(({ hasTab }) => hasTab(hospital));
