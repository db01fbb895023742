import { UserFileStatus } from "@app/schema";
import { useEffect } from "react";
import { ASYNC_STORAGE_KEYS } from "@/core/storage/keys";
import { setPersistedState } from "@/core/storage/persistedState";
import { usePersistedState } from "@/core/storage/usePersistedState";

interface UserAvatar {
  id?: string;
  fileStatus?: string | null;
  image?: { url?: string | null; width?: number | null; height?: number | null } | null;
}

/** The photo that the user has given the server last, as it lies on the phone. Null forgets it. */
export const setPersistedOptimisticAvatar = (avatar: UserAvatar | null) =>
  setPersistedState(ASYNC_STORAGE_KEYS.optimisticAvatar, avatar);

interface Props {
  currentUser?: { avatar?: UserAvatar | null } | null;
}

/**
 * The address of the user's photo. While the server is busy with a new one, and still has the one before, it is the
 * phone's own copy.
 */
export function useAvatarUrl({ currentUser }: Props): string | undefined {
  const [persisted] = usePersistedState<UserAvatar>(ASYNC_STORAGE_KEYS.optimisticAvatar);
  const ownUrl = persisted?.image?.url ?? undefined;
  const { fileStatus, image } = currentUser?.avatar ?? {};
  const url = image?.url ?? undefined;
  // Under the phone's own address the app itself has called it ready, when the photo was sent.
  const isTaken = fileStatus === UserFileStatus.READY && url !== undefined && url !== ownUrl;
  useEffect(() => {
    if (ownUrl && isTaken) setPersistedOptimisticAvatar(null);
  }, [ownUrl, isTaken]);
  return (fileStatus === UserFileStatus.PROCESSING && ownUrl) || url;
}
