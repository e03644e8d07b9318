import { element } from "../browser/dom.web";

const SIZE = 240;
const FRAME_MS = 100;

/** What a computer without a camera films: a figure that sways a little. It stops with its track. */
export function drawnCamera() {
  const canvas = element("canvas", { width: SIZE, height: SIZE });
  const pen = canvas.getContext("2d");
  const stream = canvas.captureStream();

  function disc(color: string, x: number, y: number, radius: number) {
    if (!pen) return;
    pen.fillStyle = color;
    pen.beginPath();
    pen.arc(x, y, radius, 0, 2 * Math.PI);
    pen.fill();
  }

  function draw() {
    if (!stream.active) return;
    const sway = 4 * Math.sin(Date.now() / 700);
    disc("#DFEBF6", 120, 120, SIZE);
    disc("#1F5891", 120 + sway / 2, 250, 92);
    disc("#99B3CD", 120 + sway, 104, 46);
    setTimeout(draw, FRAME_MS);
  }

  draw();
  return stream;
}
