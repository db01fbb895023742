/*
 * Asks for the signed-in user's profile and picks out name and first picture, each null until
 * known or if the profile has none.
 */
import { useSpotifyRequest } from "./useSpotifyRequest";

interface SpotifyUser {
  display_name?: string | null;
  images?: { url?: string }[] | null;
}

const profile = {
  path: "/me",
  read: (answer: Response): Promise<SpotifyUser | null> => answer.json(),
  failure: "Failed to fetch user profile",
};

/** Who has signed in. */
export function useSpotifyUser() {
  const { data: user, isLoading, error } = useSpotifyRequest(profile);
  return {
    user,
    isLoading,
    error,
    profileImage: user?.images?.[0]?.url ?? null,
    displayName: user?.display_name ?? null,
  };
}
