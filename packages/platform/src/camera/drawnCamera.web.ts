/*
 * Gives a web page moving pictures without a camera, as the media stream of a canvas. A scene is a
 * list of discs, worked out anew for each frame from the current sway and painted back to front.
 */
import { element } from "../browser/dom.web";

const FRAME_MS = 100;

type Disc = [color: string, x: number, y: number, radius: number];

/** What a computer without a camera films: discs that sway a little. It stops with its track. */
function film(size: { width: number; height: number }, scene: (sway: number) => Disc[]) {
  const canvas = element("canvas", size);
  const pen = canvas.getContext("2d");
  const stream = canvas.captureStream();

  function draw() {
    // The stream turns inactive once its tracks have ended, and returning here ends the chain of
    // timers.
    if (!pen || !stream.active) return;
    // The sway runs from -4 to 4 pixels and back in about 4.4 seconds. Nothing clears the canvas,
    // so a scene's first disc must cover all of it.
    for (const [color, x, y, radius] of scene(4 * Math.sin(Date.now() / 700))) {
      pen.fillStyle = color;
      pen.beginPath();
      pen.arc(x, y, radius, 0, 2 * Math.PI);
      pen.fill();
    }
    setTimeout(draw, FRAME_MS);
  }

  draw();
  return stream;
}

export const drawnCamera = () =>
  film({ width: 240, height: 240 }, (sway) => [
    ["#DFEBF6", 120, 120, 240],
    ["#1F5891", 120 + sway / 2, 250, 92],
    ["#99B3CD", 120 + sway, 104, 46],
  ]);

const ringOf = (count: number, distance: number, colors: string[], radius: number) =>
  Array.from({ length: count }, (_, n): Disc => {
    // The angles share out a full turn: of 18 discs, the second stands at 20 degrees.
    const angle = (2 * Math.PI * n) / count;
    return [colors[n % colors.length] ?? "", distance * Math.cos(angle), distance * Math.sin(angle), radius];
  });

const PLATE: Disc[] = [
  ["#8A5A3B", 0, 0, 800],
  ["#70472D", 8, 14, 250],
  ["#FFFFFF", 0, 0, 250],
  ["#EDEEF1", 0, 0, 205],
  ...ringOf(18, 155, ["#5DB85B", "#449942", "#E5533D"], 32),
  ["#F5CF6B", 0, 0, 142],
  ...ringOf(5, 78, ["#B8642B", "#C97C3A"], 36),
  ...ringOf(9, 120, ["#FFF6DD", "#327231", "#F2994A"], 8),
  ["#449942", 0, 0, 18],
];

export const drawnPlate = () =>
  film({ width: 720, height: 1200 }, (sway) =>
    PLATE.map(([color, x, y, size]) => [color, 360 + x + sway, 600 + y, size]),
  );
