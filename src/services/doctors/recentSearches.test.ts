/*
 * Checks the order, limit and filtering of the stored recent searches through the public functions
 * alone.
 */
import type { SearchItem } from "@/model/search";

import { getRecentSearches, saveToRecentSearches } from "./recentSearches";

const service = (id: number): SearchItem => ({ id: String(id), name: `Service ${id}`, type: "service" });
const storedIds = async () => (await getRecentSearches())?.map(({ id }) => Number(id));

test("quick saves all land, newest first, each id once and twenty at most", async () => {
  // Nothing is awaited here: the later read queues behind the saves.
  for (let id = 1; id <= 21; id++) saveToRecentSearches(service(id));
  saveToRecentSearches(service(10));

  // The twenty-first save pushed out id 1, and saving 10 again moved it rather than adding it
  // twice.
  expect(await storedIds()).toEqual([10, 21, 20, 19, 18, 17, 16, 15, 14, 13, 12, 11, 9, 8, 7, 6, 5, 4, 3, 2]);
});

test("a doctor is kept with the title, and neither a free text nor a hit without a name is kept", async () => {
  saveToRecentSearches({ id: "1", type: "doctor", title: "Dr.", name: "Amna Raza" });
  saveToRecentSearches({ id: 2, type: "doctor", name: "Dr. Bilal Shah" });
  saveToRecentSearches({ id: "3", type: "normal", name: "headache" });
  saveToRecentSearches({ id: "4", type: "doctor", title: "Dr.", name: "" });

  // The leading space comes from joining a missing title to the name.
  expect((await getRecentSearches())?.map(({ name }) => name)).toEqual([" Dr. Bilal Shah", "Dr. Amna Raza"]);
});
