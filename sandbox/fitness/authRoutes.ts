/*
 * Signs members of the fitness module in and out, and tells the app who is signed in. The login
 * route and fitSession share signIn, which finds or makes the member by phone number and adds a
 * new token to that member. Tokens add up, so one member can have several sessions open, and
 * logging out ends just the one whose token was sent.
 */
import { type FitBody, type FitLoginData, signedIn, toLoginResponse } from "@vyofit/shared-core/auth/model";

import { ACCOUNTS, type AccountName, seededAccount } from "../accounts/seed";
import type { Api } from "../core/api";
import { newKey, nextId } from "../core/ids";
import { fail } from "../core/refusals";
import type { World } from "../world";
import { FIT_API, type Member, bearerOf, done, memberOf, newMember, healthCredentials } from "./member";
import { isTracked } from "./wearables/wearable";

/** Finds or makes the member of a phone number, and opens a session. */
function signIn(
  { fitness: { members } }: World,
  number: string,
  details: Pick<Member, "name" | "gender">,
): FitLoginData {
  // Reduces the ways of writing a number to one key: "+92 300 0000099" and "0300 0000099" both
  // become "3000000099". Without this, one person could end up as two members.
  const phone = number.replace(/\D/g, "").slice(-10);
  // The details serve a new member only; a known one keeps the stored name and gender, whatever
  // this request says.
  const member = members.find((known) => known.phone === phone) ?? newMember(nextId(members), phone, details);
  if (!members.includes(member)) members.push(member);
  const token = newKey();
  member.tokens.push(token);

  const { id, name, gender } = member;
  return {
    id,
    name,
    gender,
    token,
    ...healthCredentials(member),
    health_data_sync_interval: 2,
  };
}

/** What the profile wizard leaves on a phone on which it has run. */
function bodyOf({ gender, profile }: Member): FitBody | undefined {
  // Without a profile the wizard has not been completed, so the session carries no body.
  if (!profile) return undefined;
  const { dob, height: heightValue, height_unit: heightUnit } = profile;
  // The comparison is with upper case because both callers of signIn convert the gender before it
  // is stored.
  return { gender: gender === "MALE" ? "Male" : "Female", heightValue, heightUnit, dob, activityValue: null };
}

/** The module's sign-in state on a phone on which this account has signed in, and set up any profile that it has. */
export function fitSession(world: World, account: AccountName) {
  // Each call opens a further session, since it goes through signIn like a real login.
  const { holder } = seededAccount(world.accounts, account);
  const details = { name: holder.name || "user", gender: holder.gender.toUpperCase() };
  const data = signIn(world, ACCOUNTS[account].phone, details);
  const response = toLoginResponse(data);
  // The login data leaves out the profile, so the member is looked up again to get it.
  const member = world.fitness.members.find(({ id }) => id === data.id);
  return signedIn({ ...response, user: { ...response.user, body: member && bodyOf(member) } });
}

export function fitAuthRoutes(api: Api) {
  api.post(`${FIT_API}/auth/login`, (call) => {
    if (!call.headers["x-api-key"]) fail(401, "The API key is missing.");
    return done(
      signIn(call.world, call.required("phone"), {
        name: call.required("name"),
        gender: call.text("gender")?.toUpperCase(),
      }),
    );
  });

  api.post(`${FIT_API}/auth/logout`, (call) => {
    const member = memberOf(call);
    // Sessions on other devices keep their own tokens and stay open.
    member.tokens = member.tokens.filter((token) => token !== bearerOf(call));
    return done();
  });

  api.get(`${FIT_API}/auth/user`, (call) => {
    const member = memberOf(call);
    const { id, name, gender } = member;
    return done({ id, name, gender, wearable_connected: isTracked(member) });
  });
}
