import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { BUYER_PROFILE_HELP_URL } from "@/core/helpLinks";
import { t } from "@/core/i18n/translator";
import { useCreateProductListSheet } from "@/features/lists/create/useCreateProductListSheet";
import { Button } from "@/shared/components/buttons/Button";
import { Icon } from "@/shared/components/icons/Icon";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

interface Props {
  userHandle: string;
  isOwn: boolean;
}

/** In the place of lists that others could see. */
export function BuyerProfileEmpty({ userHandle, isOwn }: Props) {
  const { reportEvent } = useQuillet();
  const openInAppLink = useOpenInAppLink();
  const { showCreateProductListSheet } = useCreateProductListSheet();
  if (!isOwn) {
    return (
      <Text color="text-secondary" textAlign="center">
        {t("AccountV2.BuyerProfile.EmptyState.OfOthers")}
      </Text>
    );
  }
  return (
    <VStack alignItems="center" gap="space-16">
      <Icon name="hide" size="l" color="text" />
      <Text textAlign="center">{t("AccountV2.BuyerProfile.EmptyState.Title")}</Text>
      <Button
        size="l"
        text={t("AccountV2.BuyerProfile.EmptyState.CTA")}
        onPress={() => {
          reportEvent({
            type: "interaction",
            interactionType: InteractionType.BuyerProfileCreateCollectionPressed,
            pageType: PageType.BuyerProfile,
          });
          showCreateProductListSheet({ isPublicByDefault: true, userHandle });
        }}
      />
      <Button
        variant="text"
        text={t("AccountV2.BuyerProfile.EmptyState.LearnMore")}
        onPress={() => void openInAppLink(BUYER_PROFILE_HELP_URL)}
      />
    </VStack>
  );
}
