import type { HomeScreenData } from "@/model/home";
import type { HomeCardGroup } from "@/model/homeCards";
import { log } from "@platform/log";

import { BASE_URL_VERSION_FIVE } from "./core/bases";
import { apiClientV5 } from "./core/clients";
import { failureBody, failureStatus, Refusal } from "./core/failures";
import type { Token } from "./core/headers";
import { performGetRequestWithTokenInHeaders } from "./core/requestHelpers";
import { presentBody, unlessRefused } from "./core/settle";

const HOME_CARDS = "home/cards";
const HOME_SCREEN = "home/fetch-home-screen";

/** The cards come as a bare list; a record in its place is the server's refusal. */
function cardGroups(body: HomeCardGroup[] | null) {
  if (body !== null && !Array.isArray(body)) throw new Refusal(body);
  return body ?? [];
}

export const fetchHomeCarouselCards = ({ token }: { token: Token }) =>
  apiClientV5.get<HomeCardGroup[] | null>(HOME_CARDS, { token }).then(cardGroups);

export const fetchHomeScreenData = ({ locationName, token }: { locationName: string; token: Token }) =>
  unlessRefused(apiClientV5.get<HomeScreenData>(HOME_SCREEN, { params: { user_city: locationName }, token }));

// The insured screens ask through the older helper, and so wait in its offline queue.
async function request<Body>(path: string, query: { user_city: string } | null, token: Token) {
  try {
    return await presentBody(performGetRequestWithTokenInHeaders<Body>(BASE_URL_VERSION_FIVE + path, query, token));
  } catch (failure) {
    log.debug(`${path} failed:`, failureStatus(failure), failureBody(failure));
    throw failure;
  }
}

export const requestHomeCarouselCards = (token: Token) =>
  request<HomeCardGroup[]>(HOME_CARDS, null, token).then(cardGroups);

export const requestHomeScreenData = (userCity: string, token: Token) =>
  unlessRefused(request<HomeScreenData>(HOME_SCREEN, { user_city: userCity }, token));
