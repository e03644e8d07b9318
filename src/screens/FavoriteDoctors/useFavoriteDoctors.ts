/*
 * Loads the user's favorite doctors in pages for the list screen.
 */
import { fetchFavDoc } from "@/api/favorites";
import { useToken } from "@/state/hooks";
import { usePagedList } from "@foundation/loading/usePagedList";

export function useFavoriteDoctors() {
  const token = useToken();

  return usePagedList(async (page) => {
    const { favorite_doctors, limit } = await fetchFavDoc(token, page);
    const items = favorite_doctors ?? [];
    // Number accepts the limit as text: 10 items against "10" may have a page after them, 7 do
    // not. A missing limit becomes NaN, which equals nothing and ends the list.
    return { items, hasMore: items.length > 0 && items.length === Number(limit) };
  }, []);
}
