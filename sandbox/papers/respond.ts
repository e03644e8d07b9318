/*
 * Draws a paper in the requested format and answers with the matching MIME type; the formats are
 * MIME_TYPES' keys.
 */
import { respond } from "../core/api";
import type { Paper } from "./paper";
import { toPdf } from "./pdf";
import { toPng } from "./png";

export const MIME_TYPES = { pdf: "application/pdf", png: "image/png" };

export type PaperFormat = keyof typeof MIME_TYPES;

export const respondWithPaper = (paper: Paper, format: PaperFormat) =>
  respond(format === "pdf" ? toPdf(paper) : toPng(paper), MIME_TYPES[format]);
