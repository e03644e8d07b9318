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

/** Passes pages and scripts through from the development server, so that the app and its API share an origin. */
export function serveDevServer({ app }: Sandbox, devOrigin: string) {
  app.get("*", async ({ req }) => {
    const { pathname, search } = new URL(req.url);
    const { body, status, headers } = await fetch(devOrigin + pathname + search, {
      headers: { accept: req.header("accept") ?? "*/*" },
    });
    return new Response(body, { status, headers: { "content-type": headers.get("content-type") ?? "text/plain" } });
  });
}
