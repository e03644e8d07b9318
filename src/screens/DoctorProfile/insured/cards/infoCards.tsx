/*
 * Turns the profile's plain lists and its HTML description into cards. ListCard draws one titled
 * list in one or two columns, and FurtherCards stacks five of them with the description at the
 * end. Cards without content drop out one by one, so a doctor with none of this leaves no empty
 * boxes.
 */
import { StyleSheet } from "react-native";

import { OneColumnInfoComponent, TwoColumnInfoComponent } from "@/components/bullets/InfoLists";
import { HtmlView } from "@/components/html/HtmlView";
import { CardHeading } from "@/components/layout/CardHeading";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { ClassicDimensions } from "@/components/tokens/ClassicDimensions";
import { classicTypography } from "@/components/tokens/classicTypography";
import { SPECIALIZATION, AWARDS, PROFESSIONAL_MEMBERSHIPS, LANGUAGE_SPOKEN, Experience } from "@/services/texts/labels";

import type { InsuredProfile } from "../insuredProfile";
import { ProfileCard } from "./ProfileCard";

const heading = { ...classicTypography.titleSmall, fontSize: ClassicDimensions.large_font_size };
/**
 * Heading levels one to four share one style, so the description's own markup cannot bring in text
 * of other sizes there.
 */
const ABOUT_TAGS = { a: { color: ClassicColors.app_blue }, h1: heading, h2: heading, h3: heading, h4: heading };

export function ListCard({ title, list, twoColumns }: { title: string; list: string[]; twoColumns?: boolean }) {
  // Callers pass lists unchecked and rely on this to hide the title of an empty one.
  if (list.length === 0) return null;
  // The capital letter matters: JSX would take a lower-case name for a built-in element.
  const List = twoColumns ? TwoColumnInfoComponent : OneColumnInfoComponent;

  return (
    <ProfileCard>
      <List title={title} list={list} showHeader />
    </ProfileCard>
  );
}

/** What the "Other Info" tab stands for. */
export function FurtherCards({ profile: { doctor, lists, about } }: { profile: InsuredProfile }) {
  return (
    <>
      <ListCard title={SPECIALIZATION} list={lists.specializations} twoColumns />
      <ListCard title={Experience} list={lists.experience} />
      <ListCard title={AWARDS} list={lists.awards} />
      <ListCard title={PROFESSIONAL_MEMBERSHIPS} list={lists.memberships} />
      <ListCard title={LANGUAGE_SPOKEN} list={lists.languages} />
      {about ? (
        <ProfileCard>
          <CardHeading title={`About ${doctor.doc_name ?? ""}`} />
          <HtmlView html={about} baseStyle={classicTypography.bodySmall} tagsStyles={ABOUT_TAGS} style={styles.about} />
        </ProfileCard>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  about: { padding: ClassicDimensions.large },
});
