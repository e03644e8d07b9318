/*
 * Makes the server calls for a dish: having a photo analysed, reading the dish, and logging it as
 * a meal. Replies are checked here and turned into plain values or errors, so callers need not
 * look at their shape.
 */
import { appendFile } from "@platform/files";
import type { LocalFile } from "@platform/files/types";

import { http } from "../shared-core/api/clients";
import { API_ENDPOINTS } from "../shared-core/api/endpoints";
import { FitRefusal, accepted, confirmed, singleChange } from "../shared-core/api/replies";
import type { DishRecord, DishScanResult, MealLogPayload } from "./model";

export const SCAN_FAILED = "We couldn't analyze your dish this time. Please try again or take a clearer photo.";

/** An analysis takes about twenty seconds. */
const SCAN_TIMEOUT_MS = 120_000;

export async function scanDish({ uri, name }: LocalFile) {
  // The extension is lowercased, so "IMG.HEIC" is sent as "photo.heic". A name without one counts
  // as "jpg".
  const extension = /\.(\w+)$/.exec(name)?.[1]?.toLowerCase() ?? "jpg";
  const form = new FormData();
  appendFile(form, "image", {
    uri,
    name: `photo.${extension}`,
    type: extension === "png" ? "image/png" : "image/jpeg",
  });

  const options = { headers: { "Content-Type": "multipart/form-data" }, timeout: SCAN_TIMEOUT_MS };
  const reply = confirmed(await http.post<DishScanResult["data"]>(API_ENDPOINTS.DISH_SCAN, form, options));
  // A reply that reports success but names no dish is a failure too, as there would be nothing to
  // open.
  if (!reply.data?.user_dish_id) throw new Error("Scan failed");
  return { dishId: reply.data.user_dish_id, message: reply.message };
}

/** The server sends the dish as `data` or as the whole body, alone or first in a list. */
export async function fetchDish(id: number | undefined) {
  const body = accepted(await http.get<DishRecord | DishRecord[]>(API_ENDPOINTS.DISH, { params: { id } }));
  const [dish] = [body.data ?? body].flat();
  // A body without `data` is itself taken for the dish above, so one that holds only a message is
  // caught here by its lack of an id. An empty list ends here as well.
  if (!dish || !("id" in dish)) throw new FitRefusal();
  return dish;
}

/**
 * The second function reads the dish back, so that a log whose reply was lost or empty can still
 * be told from one that never happened.
 */
export const logOrUpdateMeal = (meal: MealLogPayload) =>
  singleChange(
    http.post(API_ENDPOINTS.DISH_LOGGED, meal).then(accepted),
    async () => (await fetchDish(meal.dish_id)).is_logged,
  );
