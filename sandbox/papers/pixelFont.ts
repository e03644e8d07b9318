const CHARACTERS = "ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789.,:-/+%";

/** One glyph per character, three pixels wide: each digit is a row, read as three bits. */
const GLYPHS = `
  25755 65656 34443 65556 74647 74644 34553 55755 72227 11152 55655 44447 57755
  65555 25552 65644 25573 65655 34216 72222 55557 55552 55775 55255 55222 71247
  75557 26227 61247 61216 55711 74616 34757 71222 75757 75716
  00002 00024 02020 00700 11244 02720 51245`
  .trim()
  .split(/\s+/);

const GLYPH_ADVANCE = 4;

/** The lit pixels of a line of text. Characters without a glyph stay blank. */
export function* pixelsOf(text: string): Generator<[x: number, y: number]> {
  for (const [position, character] of text.toUpperCase().split("").entries()) {
    const rows = GLYPHS[CHARACTERS.indexOf(character)] ?? "";
    for (const [y, row] of rows.split("").entries()) {
      for (const x of [0, 1, 2]) {
        if (Number(row) & (4 >> x)) yield [position * GLYPH_ADVANCE + x, y];
      }
    }
  }
}
