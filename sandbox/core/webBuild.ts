import { serveStatic } from "@hono/node-server/serve-static";

import type { Sandbox } from "./sandbox";

/** Serves the browser build. Any other page path is a deep link, so it gets the app too. */
export function serveWebBuild({ app }: Sandbox, root = "dist/web") {
  // These files have a hash of their content in their name.
  app.use("/:folder{_expo|assets}/*", async (context, next) => {
    await next();
    context.header("cache-control", "max-age=31536000, immutable");
  });
  app.get("*", serveStatic({ root }), serveStatic({ root, path: "index.html" }));
}
