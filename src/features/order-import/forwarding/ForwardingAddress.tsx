import { InteractionType } from "@/analytics/vocabulary";
import type { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { playImpact } from "@/platform/haptics";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { useCopyToClipboard } from "@/shop/orders/useCopyToClipboard";

/** The user's own address for mails about orders. A press copies it. */
export function ForwardingAddress({ email, pageType }: { email: string; pageType: PageType }) {
  const copy = useCopyToClipboard({
    text: email,
    pageType,
    interactionType: InteractionType.EmailForwardingEmailCopied,
    toastMsg: t("EmailForwarding.Copied"),
  });
  return (
    <Touchable
      testID="forwarding-address"
      accessibilityRole="button"
      accessibilityLabel={email}
      accessibilityHint={t("EmailForwarding.CopyA11yHint")}
      onPress={() => {
        playImpact();
        void copy();
      }}
    >
      <Box
        flexDirection="row"
        alignItems="center"
        gap="space-12"
        paddingHorizontal="space-16"
        paddingVertical="space-12"
        borderRadius="radius-12"
        backgroundColor="bg-fill-secondary"
      >
        {/* An address is one long word, which breaks only within a width of its own. */}
        <Box flex={1}>
          <Text variant="bodyTitleSmall">{email}</Text>
        </Box>
        <Icon name="copy" color="text-brand" />
      </Box>
    </Touchable>
  );
}
