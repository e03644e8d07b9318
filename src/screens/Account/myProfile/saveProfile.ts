import { updatePassword, updateProfile, type ProfileDetails } from "@/api/myProfile";
import { setEmail, setGender, setName, mergeUser } from "@/state/slices/user";
import { currentUser, isSignedIn, store } from "@/state/store";

function updateUserDataLocally({ name, email, gender, dob }: ProfileDetails) {
  store.dispatch(mergeUser({ user_nicename: name, user_email: email, gender, dob }));
  store.dispatch(setName(name));
  store.dispatch(setEmail(email));
  store.dispatch(setGender(gender));
}

/** An empty password stays unchanged. The details remain saved when only the password fails. */
export async function saveProfile(details: ProfileDetails, password: string) {
  const user = currentUser();
  const { ID: userId, token } = user;
  await updateProfile({ userId, token, ...details });

  // The account may have been deleted or signed out meanwhile.
  if (!isSignedIn(user)) return;
  updateUserDataLocally(details);
  if (password) await updatePassword({ userId, token: currentUser().token, password });
}
