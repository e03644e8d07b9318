import type { MiddlewareHandler } from "hono";

import { REDIRECT_HEADER } from "@platform/sandbox/protocol";

/** Scripts cannot see where a redirect leads, so the browser's web view asks to be told instead. */
export const revealRedirects: MiddlewareHandler = async (context, next) => {
  await next();
  const location = context.res.headers.get("location");
  if (location && context.req.header(REDIRECT_HEADER)) {
    context.res = new Response(null, { status: 204, headers: { [REDIRECT_HEADER]: location } });
  }
};
