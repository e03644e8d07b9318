/*
 * Gives the video room and its views from the Twilio client.
 */
import { twilioClient } from "./twilioClient";

export const { VideoRoom, LocalVideoView, RemoteVideoView } = twilioClient;
