/*
 * Decides which picked files may join an order's prescriptions, by count, type and size. Picks are
 * merged into a new list, so the caller's array stays as it was.
 */
import type { PickedFile } from "@platform/pickers/types";

export const MAX_PRESCRIPTION_FILES = 5;
export const MAX_PRESCRIPTION_FILE_SIZE = 5 * 1024 * 1024;
const SUPPORTED_PRESCRIPTION_EXTENSIONS = ["pdf", "jpg", "jpeg", "png", "webp"];

export const FILE_LIMIT = `Max ${MAX_PRESCRIPTION_FILES} files`;

/**
 * Gives the reason to refuse a file, or undefined to accept it. The type is checked before the
 * size.
 */
function validatePrescriptionFile({ name, type, size }: PickedFile) {
  const extension = name.split(".").at(-1)?.toLowerCase() ?? "";
  // Either sign is enough: a file named "scan" passes if its type is image/png.
  if (!SUPPORTED_PRESCRIPTION_EXTENSIONS.includes(extension) && !/^(image\/|application\/pdf$)/.test(type))
    return `Only ${SUPPORTED_PRESCRIPTION_EXTENSIONS.join(", ").toUpperCase()} files are supported`;
  // A file of exactly 5,242,880 bytes still passes.
  return size > MAX_PRESCRIPTION_FILE_SIZE ? "Max file size is 5 MB" : undefined;
}

/** The files after a pick, and the last reason why one was left out. */
export function addPickedFiles(attached: readonly PickedFile[], picked: readonly PickedFile[]) {
  // With 4 attached and 3 picked, room is 1: only the first pick is looked at, and the limit is
  // reported unless that pick has a problem of its own.
  const room = MAX_PRESCRIPTION_FILES - attached.length;
  const files = [...attached];
  let error = picked.length > room ? FILE_LIMIT : undefined;

  for (const [index, file] of picked.slice(0, room).entries()) {
    const problem = validatePrescriptionFile(file);
    if (problem) error = problem;
    else files.push({ ...file, name: file.name || `prescription_${Date.now()}_${index}` });
  }
  return { files, error };
}
