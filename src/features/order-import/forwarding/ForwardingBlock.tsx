import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useQuery } from "@/network/hooks/useQuery";
import { Box } from "@/shared/components/box/Box";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { TextButton } from "@/shared/components/small-views/TextButton";
import { Text } from "@/shared/components/text/Text";
import { ForwardingAddress } from "./ForwardingAddress";
import { ForwardingEmailAddressDocument } from "./forwardingAddress.generated";

/** The other way to add an order: its mail is sent on to Tovo. Nothing while the user has no address for it. */
export function ForwardingBlock() {
  const navigation = useTovoNavigation();
  const { data } = useQuery(ForwardingEmailAddressDocument, { useDefaultErrorHandling: false });
  const email = data?.forwardingEmailAddress?.emailAddress;
  if (!email) return null;
  return (
    <VStack gap="space-24">
      <EitherOr />
      <VStack gap="space-12">
        <VStack gap="space-4">
          <Text variant="bodyTitleLarge" accessibilityRole="header">
            {t("EmailForwarding.Title.block")}
          </Text>
          <Text variant="bodySmall" color="text-secondary">
            {t("EmailForwarding.Description")}
          </Text>
        </VStack>
        <ForwardingAddress email={email} pageType={PageType.AddDelivery} />
        <TextButton
          textVariant="bodyTitleSmall"
          fullWidth={false}
          textPaddingHorizontal="space-0"
          onPress={() => navigation.navigate("EmailForwardingInfo", { email })}
        >
          {t("EmailForwarding.HowItWorks")}
        </TextButton>
      </VStack>
    </VStack>
  );
}

const EitherOr = () => (
  <HStack alignItems="center" alignSelf="stretch">
    <Line />
    <Text variant="bodyTitleLarge" paddingHorizontal="space-16">
      {t("EmailForwarding.EitherOr")}
    </Text>
    <Line />
  </HStack>
);

const Line = () => <Box flex={1} height={1} backgroundColor="border-secondary" />;
