/*
 * Writes a paper as a one-page PDF by hand: a content stream with a title band and rows, six
 * numbered objects, a table of their byte offsets and a trailer. Offsets and the stream length are
 * taken from string lengths, which holds because literal reduces all text to ASCII, one byte per
 * character.
 */
import type { Paper } from "./paper";

const WIDTH = 420;
const HEIGHT = 595;
const MARGIN = 36;

/** The built-in fonts cover ASCII only, and brackets delimit a PDF string. */
const literal = (text: string) => `(${text.replace(/[^ -~]/g, "?").replace(/[()\\]/g, "\\$&")})`;

/**
 * PDF measures y from the bottom edge, so a y of 50 from the top becomes 545.
 */
const write = (text: string, style: string, x: number, y: number) =>
  `BT ${style} ${x} ${HEIGHT - y} Td ${literal(text)} Tj ET`;

function drawing({ title, rows }: Paper) {
  const band = `0 0 0.4 rg 0 ${HEIGHT - 84} ${WIDTH} 84 re f`;
  const lines = rows.flatMap(([label, value], index) => [
    write(label, "0.4 g /Plain 11 Tf", MARGIN, 128 + index * 26),
    write(value, "0.1 g /Bold 11 Tf", 180, 128 + index * 26),
  ]);
  return [band, write(title, "1 g /Bold 20 Tf", MARGIN, 50), ...lines].join("\n");
}

export function toPdf(paper: Paper): Uint8Array<ArrayBuffer> {
  const content = drawing(paper);
  // An object's number is its position plus one, and references such as "4 0 R" rely on it.
  const objects = [
    "<< /Type /Catalog /Pages 2 0 R >>",
    "<< /Type /Pages /Kids [3 0 R] /Count 1 >>",
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${WIDTH} ${HEIGHT}] /Contents 4 0 R ` +
      "/Resources << /Font << /Plain 5 0 R /Bold 6 0 R >> >> >>",
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    "<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>",
    "<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica-Bold >>",
  ];

  let body = "%PDF-1.4\n";
  let index = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  for (const [position, object] of objects.entries()) {
    // The offset must be noted before the object is appended; the first is 9, the length of the
    // header.
    index += `${String(body.length).padStart(10, "0")} 00000 n \n`;
    body += `${position + 1} 0 obj\n${object}\nendobj\n`;
  }
  const trailer = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${body.length}\n%%EOF\n`;
  return new Uint8Array(Buffer.from(body + index + trailer, "ascii"));
}
