/*
 * Checks how picked files are merged into the list, and which phone numbers are turned down.
 */
import { NO_PLACE } from "@/widgets/pharmacy/PharmacyProvider";

import { getFormatedDocuments, validateForm } from "./orderRules";

/**
 * Two files made with the same name count as duplicates unless their sizes differ.
 */
const file = (name: string, size = 1) => ({ name, size, uri: name, type: "image/png" });

test("another document of the same name is listed too", () => {
  const listed = [file("Prescription.pdf", 10)];
  expect(getFormatedDocuments(listed, [file("Prescription.pdf", 20)]).files).toHaveLength(2);
});

// Here "a" is a duplicate, "huge" is one byte over the limit, "d" is exactly at it and passes, and
// "f" would be the sixth file.
test("picked files are listed once each, up to five, and those over 5 MB are named", () => {
  const picked = [file("a"), file("huge", 5_242_881), file("d", 5_242_880), file("e"), file("f")];
  const { files, tooLarge } = getFormatedDocuments([file("a"), file("b"), file("c")], picked);

  expect(files.map(({ name }) => name)).toEqual(["a", "b", "c", "d", "e"]);
  expect(tooLarge).toEqual(["huge"]);
});

test.each(["0300123456", "0300-1234567"])("%s is no phone number", (phone) => {
  expect(validateForm({ ...NO_PLACE, files: [], note: "", patient_name: "", phone }).phone).toBe(
    "Please enter a valid 11-digit phone number",
  );
});
