import { respond, type Api } from "../core/api";
import { pictureAt } from "./pictureAt";

function serve(path: string) {
  const picture = pictureAt(path);
  return picture ? respond(picture, "image/svg+xml") : new Response(null, { status: 404 });
}

export function pictureRoutes(api: Api) {
  api.get("media/*", (call) => serve(call.url.pathname.slice("/media/".length)));
  // The app has this address built in. Images are decoded by their content type, whatever the extension.
  api.get("speciality/instant_call_icon.png", () => serve("icons/instant-call.svg"));
}
