import { FadeInUp, FadeOutDown, LayoutAnimationConfig } from "react-native-reanimated";
import { t } from "@/core/i18n/translator";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { VStack } from "@/shared/components/layout/Stack";
import { TextButton } from "@/shared/components/small-views/TextButton";
import { Text } from "@/shared/components/text/Text";

interface Props {
  /** Of the things that go back. */
  count: number;
  rezeName: string | null | undefined;
  returnPolicyUrl: string | null | undefined;
  isBusy: boolean;
}

/** Asks what goes back, then tells how much it is. The store's own rules are a press away. */
export function ReturnSelectTitle({ count, rezeName, returnPolicyUrl, isBusy }: Props) {
  const navigation = useTovoNavigation();
  return (
    <VStack gap="space-4">
      <LayoutAnimationConfig skipEntering>
        <ReanimatedBox key={count > 0 ? "chosen" : "choose"} entering={FadeInUp} exiting={FadeOutDown}>
          <Text variant="sectionTitle" accessibilityRole="header">
            {count > 0 ? t("RequestReturn.Chosen", { count }) : t("RequestReturn.Choose")}
          </Text>
        </ReanimatedBox>
      </LayoutAnimationConfig>
      {returnPolicyUrl && (
        <TextButton
          textVariant="bodySmall"
          textPaddingHorizontal="space-0"
          fullWidth={false}
          // The form closes by itself once it is answered, and only while nothing lies above it.
          disabled={isBusy}
          onPress={() =>
            navigation.navigate("ReturnPolicy", {
              referralSectionName: "request_return",
              url: returnPolicyUrl,
            })
          }
        >
          {rezeName
            ? t("RequestReturn.Policy", { rezeName })
            : t("OrderManagement.StartReturn.ReturnPolicyButton")}
        </TextButton>
      )}
    </VStack>
  );
}
