/*
 * Makes up a doctor's reviews on demand from the doctor's id and review count; none are stored. A
 * review is just an index, with 0 the newest, and isSatisfied decides from it both the wording and
 * the percentage. The list, the score and the star rating agree because they all go through that
 * function.
 */
import type { ReviewRecord } from "@/model/review";

import { pick } from "./pick";
import type { Doctor } from "./types";

const PRAISE = [
  "Listened patiently and explained every step of the treatment. I felt better within a week.",
  "Seen on time, no unnecessary tests, and a clear prescription. Highly recommended.",
  "Very kind with my elderly mother and answered all of our questions.",
  "I had been to three doctors before this one and had almost given up. The history was taken in detail, my old reports were read properly, and two of my medicines were stopped as unnecessary. Six weeks later I am sleeping well and back at work. The staff also rang me to ask how the follow-up went.",
  "Clean clinic and courteous staff. The diagnosis was spot on.",
  "Honest advice, and no pressure to come back for more visits than I needed.",
  "Booking was easy and the consultation never felt rushed.",
  "Took the time to explain the side effects and what to watch out for.",
  "My whole family has been coming here for years. Always thorough.",
  "A calm and reassuring doctor. The follow-up plan was easy to keep to.",
  "Good value for the fee. I left knowing exactly what to do next.",
];

const COMPLAINTS = [
  "The doctor was good, but I waited well over an hour past my appointment.",
  "The visit felt hurried and I did not get to ask all my questions.",
  "Parking was difficult and the reception was disorganised.",
];

const PATIENTS = "Ali Sara Hassan Mariam Ahmed Fatima Saad Noor Danish Alina Owais Kiran Yasir".split(" ");

/**
 * Every k-th review is a complaint, with k from 5 to 25 set by the id. For id 1002, 11022 % 21 is
 * 18, so k is 23 and index 22 is the first complaint.
 */
const isSatisfied = (doctor: Doctor, index: number) => (index + 1) % (5 + ((doctor.id * 11) % 21)) !== 0;

function ageOf(index: number) {
  // Reviews lie six days apart. Index 2 is 14 days and reads "2 weeks ago", index 10 is 62 days
  // and reads "2 months ago"; the limits keep "1 weeks" and "1 months" from coming up.
  const days = 2 + index * 6;
  if (days < 14) return `${days} days ago`;
  return days < 60 ? `${Math.floor(days / 7)} weeks ago` : `${Math.floor(days / 30)} months ago`;
}

const indexesOf = (doctor: Doctor) => Array.from({ length: doctor.reviewCount }, (_, index) => index);

/** A stretch of the doctor's reviews, newest first. */
export const reviewsOf = (doctor: Doctor, offset: number, count: number) =>
  indexesOf(doctor)
    .slice(offset, offset + count)
    .map((index): ReviewRecord => ({
      patient_name: `${pick(PATIENTS, doctor.id + index)} ${pick("K M A R S B H".split(" "), index)}.`,
      complete_review: pick(isSatisfied(doctor, index) ? PRAISE : COMPLAINTS, doctor.id + index),
      recommended: isSatisfied(doctor, index) ? 1 : 0,
      verified: 1,
      time: ageOf(index),
    }));

/** In per cent; 0 without reviews. */
export function satisfactionOf(doctor: Doctor) {
  const satisfied = indexesOf(doctor).filter((index) => isSatisfied(doctor, index)).length;
  // The fallback to 1 avoids 0 / 0. With 22 of 23 satisfied the result is 96.
  return Math.round((100 * satisfied) / (doctor.reviewCount || 1));
}

/**
 * Maps per cent onto five stars: 96 gives "4.8", and a doctor without reviews gets "0.0".
 */
export const starRatingOf = (doctor: Doctor) => (satisfactionOf(doctor) / 20).toFixed(1);
