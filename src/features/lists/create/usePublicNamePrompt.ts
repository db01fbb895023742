import { useApolloClient } from "@apollo/client/react";
import { EphemeralMessageHandleEnum } from "@app/schema";
import { useActions } from "@/core/state/hooks";
import { AccountsAvatarDocument } from "@/network/session/accountsAvatar.generated";
import { useEphemeralMessages } from "@/network/session/EphemeralMessagesProvider";
import { useEditProfileSheet } from "@/shop/account/useEditProfileSheet";

const MESSAGE = EphemeralMessageHandleEnum.PUBLIC_COLLECTION_DISPLAY_NAME;

/** Asks users without a name for one, once, when others can see a list of theirs. */
export function usePublicNamePrompt() {
  const client = useApolloClient();
  const openEditProfile = useEditProfileSheet();
  const { ephemeralMessages, ephemeralMessageMarkAsViewed } = useEphemeralMessages();
  return useActions(() => ({
    async promptForPublicName() {
      if (!ephemeralMessages || ephemeralMessages.some(({ handle, viewed }) => handle === MESSAGE && viewed))
        return;
      const { data } = await client
        .query({ query: AccountsAvatarDocument, fetchPolicy: "network-only" })
        // The next public list asks again.
        .catch(() => ({ data: undefined }));
      const currentUser = data?.currentUser;
      if (!currentUser || currentUser.displayName) return;
      void ephemeralMessageMarkAsViewed(MESSAGE);
      openEditProfile({ currentUser });
    },
  })).send;
}
