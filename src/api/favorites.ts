import type { Reply } from "@/model/envelope";
import type { FavoriteDoctorsPage } from "@/model/favoriteDoctor";
import type { ServerId } from "@/model/flags";
import type { UserRecord } from "@/model/user";

import { BASE_URL, HV_BASE_URL_VERSION_FIVE } from "./core/bases";
import type { Token } from "./core/headers";
import { performGetRequestWithTokenInHeaders, performPostRequest } from "./core/requestHelpers";
import { presentBody, needsStatus } from "./core/settle";
import { form, withQuery } from "./core/wire";

const GET_FAVORITE_DOCTORS = "user/favorite_doctors";

export const favDoc = (doctorId: ServerId | undefined, { ID, token }: UserRecord) =>
  presentBody(
    performPostRequest<Reply>(
      withQuery(`${BASE_URL}providers/doctor_favorite`, { token }, "literal"),
      form({ prov_id: doctorId, user_id: ID }),
    ),
  );

export const fetchFavDoc = (token: Token, page = 1) =>
  needsStatus(
    performGetRequestWithTokenInHeaders<FavoriteDoctorsPage>(
      HV_BASE_URL_VERSION_FIVE + GET_FAVORITE_DOCTORS,
      { page_number: page },
      token,
    ),
  );
