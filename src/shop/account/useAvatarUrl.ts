// TODO(account): a new picture shows from the phone until the server has taken it in.
export const getPersistedOptimisticAvatar = async (): Promise<{ data?: string; error?: unknown }> => ({});

interface Props {
  currentUser?: { avatar?: { image?: { url?: string | null } | null } | null } | null;
  persistedAvatarUrl?: string;
}

/** The address of the user's picture. */
export const useAvatarUrl = ({ currentUser, persistedAvatarUrl }: Props) =>
  currentUser?.avatar?.image?.url ?? persistedAvatarUrl;
