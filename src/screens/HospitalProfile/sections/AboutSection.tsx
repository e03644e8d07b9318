/*
 * Renders the hospital's HTML description in the section's text style, or nothing when there is
 * none.
 */
import { HtmlView } from "@/components/html/HtmlView";

import { type Measured, Section, sectionText } from "./Section";

/**
 * One style for four heading levels, so that tags in the supplied HTML cannot bring in their own
 * sizes.
 */
const heading = { ...sectionText.heading, fontWeight: "normal", lineHeight: 22 } as const;
const HEADINGS = { h1: heading, h2: heading, h3: heading, h4: heading };

export function AboutSection({ html, onLayout }: Measured & { html: string | undefined }) {
  if (!html) return null;

  return (
    <Section onLayout={onLayout}>
      <HtmlView html={html} baseStyle={sectionText.body} tagsStyles={HEADINGS} />
    </Section>
  );
}
