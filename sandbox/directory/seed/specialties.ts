/*
 * Parses a text table into the specialties and derives the numbered services and conditions from
 * them, once, when the module loads. Row order carries meaning: seedDirectory gives Karachi the
 * first fifteen rows and numbers its invented doctors in this order, so moving a row changes who
 * works where. The ids of services and conditions follow the rows as well.
 */
import type { Specialty } from "../types";

// id | name | common name | icon | degree | services | conditions
const TABLE = `
15 | Dermatologist | Skin Specialist | skin-specialist | MBBS, FCPS (Dermatology) | Acne Treatment, Chemical Peel, Laser Hair Removal, Mole Removal, PRP Therapy | Acne, Eczema, Hair Loss, Melasma, Psoriasis
72 | Gynecologist | Gynecologist | gynecologist | MBBS, FCPS (Obstetrics & Gynecology) | Antenatal Care, Fertility Workup, Normal Delivery, Pap Smear | PCOS, Fibroids, Irregular Periods, Infertility
70 | Urologist | Urologist | urologist | MBBS, MS (Urology) | Cystoscopy, Lithotripsy, Prostate Surgery | Kidney Stones, Enlarged Prostate, Urinary Infection
52 | Pediatrician | Child Specialist | child-specialist | MBBS, FCPS (Pediatrics) | Vaccination, Newborn Checkup, Growth Monitoring | Colic, Measles, Childhood Asthma
47 | Orthopedic Surgeon | Orthopedic Surgeon | orthopedic-surgeon | MBBS, FCPS (Orthopedics) | Knee Replacement, Fracture Treatment, Arthroscopy | Arthritis, Back Pain, Carpal Tunnel Syndrome
238 | Consultant Physician | Consultant Physician | general-physician | MBBS, FCPS (Medicine) | Executive Checkup, Medication Review | Hypertension, Dengue Fever, Typhoid
17 | ENT Specialist | ENT Specialist | ent-specialist | MBBS, FCPS (ENT) | Hearing Test, Sinus Surgery, Tonsillectomy | Sinusitis, Ear Infection, Vertigo
36 | Neurologist | Neurologist | neurologist | MBBS, FCPS (Neurology) | EEG, Nerve Conduction Study | Migraine, Epilepsy, Stroke
20 | Eye Specialist | Eye Specialist | eye-specialist | MBBS, FCPS (Ophthalmology) | Cataract Surgery, Eyesight Test, LASIK | Cataract, Glaucoma, Dry Eyes
59 | Psychiatrist | Psychiatrist | psychiatrist | MBBS, FCPS (Psychiatry) | Psychiatric Assessment, Addiction Treatment | Depression, Anxiety, Insomnia
14 | Dentist | Dentist | dentist | BDS, RDS | Root Canal, Braces, Scaling and Polishing, Dental Implants | Toothache, Gum Disease, Tooth Decay
22 | Gastroenterologist | Gastroenterologist | gastroenterologist | MBBS, FCPS (Gastroenterology) | Endoscopy, Colonoscopy | Acid Reflux, Stomach Ulcer, Irritable Bowel
6 | Cardiologist | Heart Specialist | heart-specialist | MBBS, FCPS (Cardiology) | Cardiac Stress Test, Angiography, Echocardiography | Cardiomyopathy, Angina, Hypertension
61 | Pulmonologist | Chest Specialist | chest-specialist | MBBS, FCPS (Pulmonology) | Spirometry, Bronchoscopy | Asthma, Tuberculosis, Pneumonia
58 | General Physician | General Physician | general-physician | MBBS, MCPS (Family Medicine) | General Checkup, Vaccination, Wound Dressing | Fever, Flu, Typhoid, Hypertension
79 | Diabetologist | Diabetes Specialist | diabetologist | MBBS, Diploma in Diabetes | Insulin Management, Diabetic Foot Care | Diabetes, Gestational Diabetes
23 | General Surgeon | General Surgeon | general-surgeon | MBBS, FCPS (Surgery) | Hernia Repair, Gallbladder Removal, Appendectomy | Gallstones, Hernia, Piles
19 | Endocrinologist | Endocrinologist | endocrinologist | MBBS, FCPS (Endocrinology) | Hormone Therapy, Thyroid Assessment | Hypothyroidism, Diabetes, PCOS
35 | Nephrologist | Kidney Specialist | kidney-specialist | MBBS, FCPS (Nephrology) | Dialysis, Kidney Biopsy | Chronic Kidney Disease, Kidney Stones
192 | Pain Management Specialist | Pain Management Specialist | pain-management | MBBS, MSc (Pain Medicine) | Nerve Block, Joint Injection | Sciatica, Back Pain, Fibromyalgia
60 | Psychologist | Psychologist | psychologist | PhD (Clinical Psychology) | Cognitive Behavioural Therapy, Couples Counselling | Anxiety, Stress, Panic Attacks
43 | Oncologist | Cancer Specialist | oncologist | MBBS, FCPS (Oncology) | Chemotherapy, Cancer Screening | Breast Cancer, Lymphoma
88 | Hematologist | Blood Specialist | blood-specialist | MBBS, FCPS (Hematology) | Bone Marrow Biopsy, Iron Infusion | Anemia, Thalassemia
41 | Nutritionist | Dietitian | nutritionist | DDNS, MPhil (Nutrition) | Diet Planning, Weight Management | Obesity, Vitamin Deficiency
67 | Sports Medicine Specialist | Sports Medicine Specialist | sports-medicine-specialist | MBBS, MSc (Sports Medicine) | Injury Rehabilitation, Fitness Assessment | Ligament Injury, Tennis Elbow
66 | Speech Therapist | Speech Therapist | speech-therapist | PhD (Speech and Language Pathology) | Speech Assessment, Voice Therapy | Stammering, Speech Delay
1 | Acupuncturist | Acupuncturist | acupuncturist | MBBS, Diploma in Acupuncture | Acupuncture, Dry Needling | Neck Pain, Migraine
26 | Hepatologist | Liver Specialist | liver-specialist | MBBS, FCPS (Hepatology) | Liver Scan, Liver Biopsy | Hepatitis, Fatty Liver
62 | Radiologist | Radiologist | radiologist | MBBS, FCPS (Radiology) | Ultrasound, Mammography, MRI Reporting | Breast Lump, Gallstones
164 | Physiotherapist | Physiotherapist | physiotherapist | DPT, MS (Manual Therapy) | Manual Therapy, Posture Correction | Frozen Shoulder, Back Pain
206 | Cosmetologist | Cosmetologist | cosmetic-surgeon | MBBS, Diploma in Aesthetic Medicine | Dermal Fillers, Hair Transplant | Wrinkles, Acne Scars
`;

/**
 * Takes one line of TABLE. The table is trimmed before it is split, since the line breaks at its
 * ends would otherwise give two rows of empty fields.
 */
function readRow(row: string): Specialty {
  // The separator includes the spaces, so a bar without them stays in the field. Columns are read
  // by position: leaving one out shifts those after it, and the last then falls back to an empty
  // string.
  const [id = "", name = "", commonName = "", icon = "", degree = "", services = "", conditions = ""] =
    row.split(" | ");
  // The degree stays one string although it may hold commas; profileTexts splits it later. An
  // empty services or conditions column would give a list with one empty string, not an empty
  // list.
  return { id, name, commonName, icon, degree, services: services.split(", "), conditions: conditions.split(", ") };
}

/** One for each of the app's specialty shortcuts, under the same id. */
export const SPECIALTIES = TABLE.trim().split("\n").map(readRow);

/**
 * Names for the rows that the seed refers to. Nothing ties them to TABLE at compile time, so an id
 * changed there must be changed here too; otherwise findSpecialty returns undefined for it and
 * doctors are seeded with a specialty that has no row.
 */
export const SPECIALTY_IDS = {
  skin: "15",
  gynecology: "72",
  children: "52",
  heart: "6",
  generalPractice: "58",
  generalSurgery: "23",
};

/**
 * Ids are strings and compared exactly, so "15" is found while "015" or undefined is not. The icon
 * would not do as a key, since rows 238 and 58 share general-physician.
 */
export const findSpecialty = (id: string | undefined) => SPECIALTIES.find((specialty) => specialty.id === id);

/**
 * Duplicates go before the numbering, so ids run without gaps in order of first appearance.
 * Vaccination is listed by both Pediatrician and General Physician but gets one id. From 7001 on,
 * Acne Treatment is 7001 and Antenatal Care, sixth in line, is 7006.
 */
const numbered = (names: string[], firstId: number) =>
  [...new Set(names)].map((name, index) => ({ id: String(firstId + index), name }));

// Recent searches are told apart by id alone, so no two kinds of thing share one.
export const SERVICES = numbered(
  SPECIALTIES.flatMap(({ services }) => services),
  7001,
);
/**
 * Starting at 8001 leaves room for 1,000 services before the two ranges meet. Acne is 8001 and
 * PCOS 8006, and PCOS keeps that id when Endocrinologist lists it again.
 */
export const CONDITIONS = numbered(
  SPECIALTIES.flatMap(({ conditions }) => conditions),
  8001,
);
