/*
 * Makes a photo the user's avatar in steps: it is written to Apollo's cache at once under a
 * provisional id, uploaded, set on the server, and then written again under the server's id and
 * stored. If a step fails, the avatar from before is written back. Uploads run one after the
 * other, and each write first checks that the cache still holds the same user.
 */
import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { UserFileStatus } from "@app/schema";
import { inTurn } from "@/core/lib/inTurn";
import { useActions } from "@/core/state/hooks";
import { makeChange } from "@/network/changes/makeChange";
import { refetchShown } from "@/network/hooks/refetchShown";
import { AccountsAvatarDocument, type AccountsAvatarQuery } from "@/network/session/accountsAvatar.generated";
import { failureOf, uploadPhoto } from "@/network/uploads/stagedUploads";
import { reportUserImageError, UserImageError } from "@/network/uploads/UserImageError";
import type { Photo } from "@/platform/imagePicker/types";
import { randomUUID } from "@/platform/random";
import { setPersistedOptimisticAvatar } from "@/shop/account/useAvatarUrl";
import { UserAvatarSetDocument, type UserAvatarSetMutation } from "./userAvatarSet.generated";

/**
 * Taken from the query's type, so that what is written to the cache fits what the query reads.
 */
type User = NonNullable<AccountsAvatarQuery["currentUser"]>;
type Avatar = User["avatar"];
type Payload = UserAvatarSetMutation["userAvatarSet"] | undefined;

// Each puts back what it found.
const uploadInTurn = inTurn();

/** Gives what makes a photo the user's. Every view of it shows the new one at once, and the old one after a failure. */
export function useUserAvatarUpload() {
  const client = useApolloClient();
  return useActions(() => ({
    /** Never fails. */
    optimisticUpload: (photo: Photo): Promise<{ error?: Error }> =>
      uploadInTurn(async () => {
        // Read when this upload's turn comes, so it includes what the one before has left. Without
        // a user nothing is sent and no error is given.
        const user = client.cache.readQuery({ query: AccountsAvatarDocument })?.currentUser;
        if (!user) return {};
        // The server's id isn't known yet, so the current avatar's stands in, or a random one if
        // there is none.
        const optimistic = optimisticAvatar(photo, user.avatar?.id ?? randomUUID());
        showAvatar(client, user, optimistic);
        try {
          const imageId = await giveToServer(client, photo);
          const avatar = optimisticAvatar(photo, imageId);
          // Somebody else may use the phone by now.
          if (showAvatar(client, user, avatar)) setPersistedOptimisticAvatar(avatar);
          refetchShown(client, "BuyerProfileQuery");
          return {};
        } catch (error) {
          // Here user is still the copy read at the start, with the old avatar. If another user is
          // there by now, nothing is written.
          showAvatar(client, user, user.avatar);
          return { error: reportUserImageError("Error in Avatar upload sequence", error) };
        }
      }),
  })).send;
}

/**
 * Points to the file on the phone and calls it ready, so views draw it like a picture from the
 * server.
 */
const optimisticAvatar = ({ path, width, height }: Photo, id: string): NonNullable<Avatar> => ({
  __typename: "UserImage",
  id,
  fileStatus: UserFileStatus.READY,
  image: { __typename: "Image", url: path, width, height },
});

/**
 * Tells whether it wrote, by which the caller decides on storing the photo.
 */
function showAvatar(client: ApolloClient, { id }: User, avatar: Avatar) {
  const known = client.cache.readQuery({ query: AccountsAvatarDocument })?.currentUser;
  // Also true when nobody is signed in, as undefined differs from the id.
  if (known?.id !== id) return false;
  // Built on the user as known now, so other fields that changed during the upload aren't set
  // back.
  client.cache.writeQuery({
    query: AccountsAvatarDocument,
    data: { currentUser: { ...known, avatar } },
  });
  return true;
}

async function giveToServer(client: ApolloClient, photo: Photo): Promise<string> {
  const { files, error: uploadError } = await uploadPhoto(client, photo);
  if (uploadError) throw uploadError;
  const [file] = files ?? [];
  // An empty list ends here as well, since file is then undefined.
  if (file?.__typename !== "UserImage") throw new UserImageError("stagedUploads did not return image id");

  const payload = await makeChange(client, {
    async send(): Promise<Payload> {
      const variables = { imageId: file.id };
      return (await client.mutate({ mutation: UserAvatarSetDocument, variables })).data?.userAvatarSet;
    },
    question: { query: AccountsAvatarDocument, variables: {} },
    // Recognises the change in the user's data: when the avatar has the uploaded file's id, this
    // gives the same form as a successful answer. A lost answer therefore needn't count as a
    // failure.
    find: ({ currentUser }) => (currentUser?.avatar?.id === file.id ? { userErrors: [] } : undefined),
  });
  // Both no payload and a payload with errors count as failures; throwing leads to the old avatar.
  if (!payload || payload.userErrors.length) {
    throw failureOf(undefined, payload?.userErrors, "Error setting user avatar");
  }
  return file.id;
}
