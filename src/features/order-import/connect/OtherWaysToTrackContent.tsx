import type { ReactNode } from "react";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Icon } from "@/shared/components/icons/Icon";
import { ICON_SIZES } from "@/shared/components/icons/sizes";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

const textOf = (name: string) => t(`ConnectEmailSheet.OtherWaysToTrack.${name}`);

/** For who doesn't want to connect a mailbox. */
export const OtherWaysToTrackContent = ({ onPressDone }: { onPressDone: () => void }) => (
  <VStack gap="space-24" paddingHorizontal="screen-margin" paddingTop="space-8">
    <Text variant="sectionTitle" textAlign="center" accessibilityRole="header">
      {textOf("Title")}
    </Text>
    <VStack
      gap="space-20"
      padding="space-20"
      borderRadius="radius-20"
      borderWidth={1}
      borderColor="border-secondary"
    >
      <Way title={textOf("EmailTitle")} text={textOf("EmailText")}>
        <Icon name="tovo-boxed-logo" size="l" color="text-brand" />
      </Way>
      <Way title={textOf("ManualTitle")} text={textOf("ManualText")}>
        <Box
          width={16}
          height={16}
          alignItems="center"
          justifyContent="center"
          borderRadius="radius-max"
          backgroundColor="bg-fill-brand"
        >
          <Icon name="plus-sign" sizeInPixels={10} color="text-fixed-light" />
        </Box>
      </Way>
    </VStack>
    <Button size="l" variant="secondary" text={textOf("DoneButton")} onPress={onPressDone} />
  </VStack>
);

const Way = ({ title, text, children }: { title: string; text: string; children: ReactNode }) => (
  <HStack gap="space-12">
    <Box width={ICON_SIZES.l} alignItems="center" paddingTop="space-2">
      {children}
    </Box>
    <Box flex={1} gap="space-2">
      <Text variant="bodyTitleSmall">{title}</Text>
      <Text variant="caption" color="text-secondary">
        {text}
      </Text>
    </Box>
  </HStack>
);
