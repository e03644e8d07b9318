/*
 * Lays out a loaded hospital as one scrolling page with a tab strip that sticks to the top.
 * Headings come from the record, and each block reports its layout through the measuring function,
 * so that the tabs hook can relate tabs to positions. Selection runs through the same hook,
 * whether a tab is pressed or a speciality filter is applied.
 */
import { useEffect, useEffectEvent } from "react";
import { ScrollView, View } from "react-native";

import { useSectionTabs } from "@/components/hooks/useSectionTabs";
import { SectionTabs } from "@/components/layout/SectionTabs";
import type { HospitalRecord } from "@/model/hospital";

import { offerOf, PAGE_BLOCKS, sectionHeadings } from "./sectionHeadings";
import { AboutSection } from "./sections/AboutSection";
import { ContactSection } from "./sections/ContactSection";
import { DoctorsSection } from "./sections/DoctorsSection";
import { HospitalCard } from "./sections/HospitalCard";
import { ListSection } from "./sections/ListSection";
import { OffersSection } from "./sections/OffersSection";
import { SpecialitySection } from "./sections/SpecialitySection";
import type { ShownDoctors, SpecialityFilter } from "./useHospital";

type Props = {
  hospital: HospitalRecord;
  filter: SpecialityFilter;
  doctors: ShownDoctors;
  endSpace: number;
  onCallHelpline: () => void;
};

/**
 * The index of the strip among the scroll view's children: the card is 0, the strip 1. A child
 * added above the strip, or a change in their order, must be matched here.
 */
const STICKY_TABS = [1];

export function HospitalPage({ hospital, filter, doctors, endSpace, onCallHelpline }: Props) {
  const { services, facilities, about } = hospital;
  // An empty name falls back as well, so that the titles still read as sentences, such as
  // "Services at this hospital".
  const name = hospital.name || "this hospital";
  const offer = offerOf(hospital);
  const headings = sectionHeadings(hospital);
  const { pageProps, measure, selectedKey, select } = useSectionTabs({
    blocks: PAGE_BLOCKS,
    headings,
    readingLine: 20,
    lastTabAtEnd: true,
  });

  // An effect event sees the latest select function without being a dependency. The effect below
  // therefore runs when the filter's state changes, not on every render that brings a new
  // function.
  const showDoctors = useEffectEvent(() => select("hospital_doctors"));
  // Also runs on mount, so a filter that is already applied then brings the doctors into view at
  // once. Clearing the filter selects nothing.
  useEffect(() => {
    if (filter.isApplied) showDoctors();
  }, [filter.isApplied]);

  // The keys given to the measuring function must be those of the page blocks, or a tab would have
  // no position to go to. The strip itself is not measured.
  return (
    <ScrollView {...pageProps} stickyHeaderIndices={STICKY_TABS} contentContainerStyle={{ paddingBottom: endSpace }}>
      <HospitalCard hospital={hospital} onCallHelpline={onCallHelpline} onLayout={measure("top")} />
      <View>
        <SectionTabs headings={headings} selectedKey={selectedKey} onSelect={select} />
      </View>
      <SpecialitySection hospital={hospital} filter={filter} onLayout={measure("hospital_specialization")} />
      <DoctorsSection
        title={`${filter.chosen?.name ?? "Doctor"}s in ${name}`}
        doctors={doctors}
        onLayout={measure("hospital_doctors")}
      />
      {offer && <OffersSection title={`Discount offers by ${name}`} offer={offer} onLayout={measure("offer")} />}
      <ListSection title={`Services at ${name}`} text={services} onLayout={measure("services")} />
      <ListSection title={`Facilities at ${name}`} text={facilities} onLayout={measure("facilities")} />
      <ContactSection address={hospital.address} onLayout={measure("timings")} />
      <AboutSection html={about} onLayout={measure("about")} />
    </ScrollView>
  );
}
