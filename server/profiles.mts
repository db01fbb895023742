// What users show to others of themselves.
import type { User } from "./sessions.mts";
import { userState } from "./state.mts";
import { avatarOf } from "./uploads.mts";

export const biosOf = userState("bios", (_: User) => ({ bio: null as string | null }));

export const profileOf = (user: User) => ({
  id: user.publicId,
  displayName: user.displayName,
  bio: biosOf(user).bio,
  avatar: avatarOf(user),
});
