/*
 * Renders a static meeting page from the doctor's name and picture and the two device states, and
 * wraps it as an HTML response. The states are fixed when the page is built. The leave button just
 * posts MEETING_LEFT to the page's own window; it neither navigates nor touches the consultation,
 * so closing the meeting is up to a listener.
 */
import { html } from "hono/html";

import { respond } from "../core/api";

type Meeting = { doctorName: string; picture: string; microphone: boolean; camera: boolean };

const onOrOff = (isOn: boolean) => (isOn ? "on" : "off");

/** Stands in for the second video provider's hosted page. */
export async function meetingPage({ doctorName, picture, microphone, camera }: Meeting) {
  // Hono's html tag escapes the interpolated values, so a name holding markup shows as text. It
  // may return a promise, hence the await.
  const markup = await html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>Meeting</title>
        <style>
          body {
            display: grid;
            place-content: center;
            justify-items: center;
            height: 100vh;
            margin: 0;
            color: #fff;
            background: #1d1f21;
            font:
              16px system-ui,
              sans-serif;
          }
          img {
            width: 140px;
            border-radius: 50%;
          }
          button {
            margin-top: 24px;
            padding: 14px 28px;
            border: 0;
            border-radius: 8px;
            color: inherit;
            background: #dc2626;
            font: inherit;
          }
        </style>
      </head>
      <body>
        <img src="${picture}" alt="" />
        <h1>${doctorName}</h1>
        <p>Microphone ${onOrOff(microphone)}, camera ${onOrOff(camera)}</p>
        <button onclick="window.postMessage('MEETING_LEFT', '*')">Leave meeting</button>
      </body>
    </html>`;
  return respond(markup.toString(), "text/html; charset=utf-8");
}
