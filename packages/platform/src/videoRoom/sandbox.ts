/*
 * Gives the video room and its views from the scripted client.
 */
import { scriptedClient } from "./scripted/scriptedClient";

export const { VideoRoom, LocalVideoView, RemoteVideoView } = scriptedClient;
