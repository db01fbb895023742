import { useState } from "react";
import { t } from "@/core/i18n/translator";
import { useSafeAddGmailAccount } from "@/features/order-import/gmail/useSafeAddGmailAccount";
import { useAddOutlookAccount } from "@/features/order-import/outlook/useAddOutlookAccount";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Icon } from "@/shared/components/icons/Icon";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { OtherWaysToTrackContent } from "./OtherWaysToTrackContent";
import { SlidingPanels } from "./SlidingPanels";
import { useConnectEmailSheetImpression } from "./useConnectEmailSheetImpression";

/** Lets the user connect a mailbox, or read how else packages get into the app. */
export function ConnectEmailSheet({ dismiss }: { dismiss: () => void }) {
  const [isShowingOther, setIsShowingOther] = useState(false);
  useConnectEmailSheetImpression(isShowingOther);
  return (
    <SlidingPanels
      isSecondShown={isShowingOther}
      first={<ProviderChoice onConnected={dismiss} onPressOther={() => setIsShowingOther(true)} />}
      second={<OtherWaysToTrackContent onPressDone={() => setIsShowingOther(false)} />}
    />
  );
}

interface ProviderChoiceProps {
  onConnected: () => void;
  onPressOther: () => void;
}

function ProviderChoice({ onConnected, onPressOther }: ProviderChoiceProps) {
  const safeAddGmailAccount = useSafeAddGmailAccount();
  const addOutlookAccount = useAddOutlookAccount();
  const [connecting, setConnecting] = useState<"gmail" | "outlook">();

  const connect = async (provider: "gmail" | "outlook") => {
    setConnecting(provider);
    const isConnected =
      provider === "gmail" ? !(await safeAddGmailAccount()).error : (await addOutlookAccount()) === "success";
    setConnecting(undefined);
    if (isConnected) onConnected();
  };

  return (
    <VStack gap="space-24" paddingHorizontal="screen-margin" paddingTop="space-8">
      <VStack alignItems="center" gap="space-8">
        <Box
          width={64}
          height={64}
          marginBottom="space-8"
          alignItems="center"
          justifyContent="center"
          borderRadius="radius-20"
          backgroundColor="bg-fill-brand-tertiary"
        >
          <Icon name="email" sizeInPixels={36} color="text-brand" />
        </Box>
        <Text variant="sectionTitle" textAlign="center" accessibilityRole="header">
          {t("ConnectEmailSheet.Title")}
        </Text>
        <Text variant="bodySmall" color="text-secondary" textAlign="center">
          {t("ConnectEmailSheet.Text")}
        </Text>
      </VStack>
      <VStack gap="space-8">
        <Button
          size="l"
          variant="outlined"
          icon={<Icon name="google-logo-colored" />}
          text={t("ConnectEmailSheet.Gmail")}
          loading={connecting === "gmail"}
          disabled={connecting === "outlook"}
          onPress={() => connect("gmail")}
        />
        <Button
          size="l"
          variant="outlined"
          icon={<Icon name="outlook-logo" />}
          text={t("ConnectEmailSheet.Outlook")}
          loading={connecting === "outlook"}
          disabled={connecting === "gmail"}
          onPress={() => connect("outlook")}
        />
        <Text variant="caption" color="text-tertiary" textAlign="center" marginTop="space-4">
          {t("ConnectEmailSheet.Privacy")}
        </Text>
      </VStack>
      <Button variant="text" text={t("ConnectEmailSheet.OtherWays")} onPress={onPressOther} />
    </VStack>
  );
}
