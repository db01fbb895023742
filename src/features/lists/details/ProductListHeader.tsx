import { EphemeralMessageHandleEnum } from "@app/schema";
import { useState } from "react";
import { t } from "@/core/i18n/translator";
import type { ProductList } from "@/features/lists/list/useFetchProductList";
import { useListActions } from "@/features/lists/manage/useListActions";
import { CollaborationBanner } from "@/features/lists/people/CollaborationBanner";
import { CollaboratorAvatars } from "@/features/lists/people/CollaboratorAvatars";
import { collaboratorText } from "@/features/lists/people/collaboratorNames";
import { useCollaboratorsSheet } from "@/features/lists/people/useCollaboratorsSheet";
import { useEphemeralMessages } from "@/network/session/EphemeralMessagesProvider";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { useCloseList } from "./useCloseList";

const BANNER = EphemeralMessageHandleEnum.COLLECTION_COLLABORATION_BANNER;

/** Who shares a list, and once, to its owner, that others can. */
export function ProductListHeader({ list }: { list: ProductList }) {
  const { maxLines } = useTextScaleSettings();
  const actions = useListActions(list);
  const members = list.members?.nodes ?? [];
  const ownedByMe = !!list.ownedByMe;
  const { show } = useCollaboratorsSheet({
    list,
    members,
    actions,
    onLeft: useCloseList(),
  });
  const { ephemeralMessages, ephemeralMessageMarkAsViewed } = useEphemeralMessages();
  // The server may be slow to take it in, or fail: then the banner comes back another time.
  const [isBannerClosed, setBannerClosed] = useState(false);
  const isBannerDue =
    ownedByMe &&
    !isBannerClosed &&
    members.length < 2 &&
    ephemeralMessages !== undefined &&
    !ephemeralMessages.some(({ handle, viewed }) => handle === BANNER && viewed);
  const retireBanner = () => {
    setBannerClosed(true);
    void ephemeralMessageMarkAsViewed(BANNER);
  };

  const text = collaboratorText({ members, ownedByMe });
  if (!text) return null;
  return (
    <Box>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={text}
        accessibilityHint={t("ProductLists.CollaboratorsSheet.Title")}
        onPress={show}
      >
        <HStack alignItems="center" gap="space-8" paddingHorizontal="screen-margin" paddingBottom="space-16">
          <CollaboratorAvatars collaborators={members} editable={ownedByMe} showRemaining={false} />
          <Text variant="bodySmall" numberOfLines={maxLines(1)} flexShrink={1}>
            {text}
          </Text>
        </HStack>
      </Touchable>
      {isBannerDue && (
        <CollaborationBanner
          onInvitePress={async () => {
            if (await actions.invite()) retireBanner();
          }}
          onDismiss={retireBanner}
        />
      )}
    </Box>
  );
}
