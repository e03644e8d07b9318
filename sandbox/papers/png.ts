/*
 * Draws a paper as a palette PNG without an image library. The draw function fills a buffer with
 * one palette index per pixel, using the glyphs from pixelsOf, and toPng compresses it and wraps
 * it in the chunks of the format.
 */
import { crc32, deflateSync } from "node:zlib";

import type { Paper } from "./paper";
import { pixelsOf } from "./pixelFont";

const WIDTH = 480;
const HEIGHT = 640;
const MARGIN = 32;
/** Every row starts with a filter byte, left at 0. */
const STRIDE = WIDTH + 1;

const SIGNATURE = Buffer.from("89504e470d0a1a0a", "hex");
const PALETTE = Buffer.from("ffffff000066232426878787", "hex");
/**
 * Each ink is the position of its three-byte colour in PALETTE, so both must change together.
 */
const INK = { white: 0, navy: 1, black: 2, grey: 3 };

function draw({ title, rows }: Paper) {
  const pixels = Buffer.alloc(STRIDE * HEIGHT);

  // A rectangle that would cross the right or bottom edge is skipped whole, which keeps long text
  // from running into the next row. At scale 5 a title has room for 22 whole characters.
  function fill(left: number, top: number, width: number, height: number, ink: number) {
    if (left + width > WIDTH || top + height > HEIGHT) return;
    for (let y = top; y < top + height; y++) {
      pixels.fill(ink, y * STRIDE + 1 + left, y * STRIDE + 1 + left + width);
    }
  }

  function write(text: string, top: number, scale: number, ink: number) {
    for (const [x, y] of pixelsOf(text)) fill(MARGIN + x * scale, top + y * scale, scale, scale, ink);
  }

  fill(0, 0, WIDTH, 96, INK.navy);
  write(title, 36, 5, INK.white);
  for (const [index, [label, value]] of rows.entries()) {
    write(label, 128 + index * 54, 2, INK.grey);
    write(value, 144 + index * 54, 3, INK.black);
  }
  return pixels;
}

function uint32(value: number) {
  const bytes = Buffer.alloc(4);
  bytes.writeUInt32BE(value);
  return bytes;
}

function chunk(type: string, data: Buffer) {
  const body = Buffer.concat([Buffer.from(type, "ascii"), data]);
  // The length counts the data alone, but the checksum covers the type as well.
  return Buffer.concat([uint32(data.length), body, uint32(crc32(body))]);
}

export function toPng(paper: Paper): Uint8Array<ArrayBuffer> {
  const eightBitPalette = Buffer.from([8, 3, 0, 0, 0]);
  return new Uint8Array(
    Buffer.concat([
      SIGNATURE,
      chunk("IHDR", Buffer.concat([uint32(WIDTH), uint32(HEIGHT), eightBitPalette])),
      chunk("PLTE", PALETTE),
      chunk("IDAT", deflateSync(draw(paper))),
      chunk("IEND", Buffer.alloc(0)),
    ]),
  );
}
