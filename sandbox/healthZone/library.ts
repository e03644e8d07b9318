/*
 * Holds the health zone's topics and generates its posts from them. Each title template is
 * combined with each topic, so a post's id, age and media type follow from the template's position
 * and the topic's id. Posts refer to the same topic objects as TOPICS, which lets callers compare
 * topics by identity.
 */
import { SPECIALTY_IDS } from "../directory/seed/specialties";

// Invented for the sandbox: none of this is medical advice.

const topic = (id: number, name: string, specialtyId: string, subject: string) => ({ id, name, specialtyId, subject });

/**
 * The subject is placed mid-sentence in titles and article text. Ids must stay within 1 to 10:
 * topic 11 in round 0 would give post 9011, the same as topic 1 in round 1.
 */
export const TOPICS = [
  topic(1, "Heart Health", SPECIALTY_IDS.heart, "your heart"),
  topic(2, "Skin Care", SPECIALTY_IDS.skin, "your skin"),
  topic(3, "Child Health", SPECIALTY_IDS.children, "your child"),
  topic(4, "Pregnancy", SPECIALTY_IDS.gynecology, "a pregnancy"),
  topic(5, "Diabetes", SPECIALTY_IDS.generalPractice, "your blood sugar"),
  topic(6, "Sleep", SPECIALTY_IDS.generalPractice, "your sleep"),
  topic(7, "Nutrition", SPECIALTY_IDS.generalPractice, "your diet"),
  topic(8, "Recovery", SPECIALTY_IDS.generalSurgery, "a healing wound"),
];

export type Topic = (typeof TOPICS)[number];

export interface Post {
  id: number;
  topic: Topic;
  isVideo: boolean;
  title: string;
  /**
   * An age, not a date: the routes subtract it from the current time, so a post stays equally old
   * however long the sandbox runs.
   */
  daysOld: number;
}

/**
 * Position matters, as it becomes the round: topic 3 in round 2 gets id 9000 + 20 + 3 = 9023 and
 * an age of 18 + 3 = 21 days. The step of 9 days exceeds the highest topic id, which keeps the
 * posts sorted by age.
 */
const TITLES: [isVideo: boolean, title: (subject: string) => string][] = [
  [false, (subject) => `Five small habits that help ${subject}`],
  [true, (subject) => `Looking after ${subject} in winter`],
  [false, (subject) => `When to ask a doctor about ${subject}`],
  [true, (subject) => `Three myths about ${subject}`],
  [false, (subject) => `What a check-up says about ${subject}`],
];

/** Newest first. */
export const POSTS: Post[] = TITLES.flatMap(([isVideo, title], round) =>
  TOPICS.map((about) => ({
    id: 9000 + 10 * round + about.id,
    topic: about,
    isVideo,
    title: title(about.subject),
    daysOld: 9 * round + about.id,
  })),
);

export const articleHtml = ({ topic: { subject } }: Post, origin: string) => `
  <p>Small, steady changes do more for ${subject} than a hard week once a year. Here is where to begin.</p>
  <h2>Start with the day you have</h2>
  <ul><li>Walk for <strong>twenty minutes</strong>, at any pace.</li><li>Keep water within reach.</li><li>Go to bed at the same hour.</li></ul>
  <img src="${origin}/media/banners/2.svg" alt="A calm start to the day">
  <h2>Know when to ask</h2>
  <p>If something has worried you for more than a few days, book a visit. <em>This article is sample text, not advice.</em></p>`;
