/*
 * Sends the changes a user can make to an account. The two updates are PUTs that name the user in
 * the path, while the deletion request is a POST that carries just the token and the feedback. The
 * promises go through unlessRefused before callers see them.
 */
import type { Reply } from "@/model/envelope";
import type { ServerId } from "@/model/flags";

import { apiClientV2, apiClientV5 } from "./core/clients";
import type { Token } from "./core/headers";
import { unlessRefused } from "./core/settle";
import { form, segment } from "./core/wire";

interface Owner {
  userId: ServerId | undefined;
  token: Token;
}

export interface ProfileDetails {
  name: string;
  email: string;
  gender: string;
  /** "YYYY-MM-DD" */
  dob?: string;
}

/**
 * A missing dob still goes out, as an empty string.
 */
export const updateProfile = async ({ userId, token, name, email, gender, dob = "" }: Owner & ProfileDetails) =>
  unlessRefused(apiClientV2.put<Reply>(`users/profile/${segment(userId)}/`, { name, email, gender, dob }, { token }));

export const updatePassword = async ({ userId, token, password }: Owner & { password: string }) =>
  unlessRefused(apiClientV2.put<Reply>(`users/password/${segment(userId)}`, { password }, { token }));

export const deleteAccount = (token: Token, feedback: string) =>
  unlessRefused(apiClientV5.post<Reply>("member/request_deletion", form({ feedback }), { token }));
