/*
 * Holds an audio-only stream by way of the browser's shared holdStream.
 */
import { holdStream } from "../../browser/mediaStreams.web";

export const holdMicrophone = () => holdStream({ audio: true });
