import { useEffect } from "react";
import { ScrollView } from "react-native";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { Box } from "@/shared/components/box/Box";
import { ICON_SIZES } from "@/shared/components/icons/sizes";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { VStack } from "@/shared/components/layout/Stack";
import { SheetCloseButton } from "@/shared/components/sheets/SheetCloseButton";
import { Text } from "@/shared/components/text/Text";

interface Props {
  title: string;
  description: string;
  imageUrl?: string | null;
  promotionId: string;
  dismiss: () => void;
}

export function PromotionDetailsSheet({ title, description, imageUrl, promotionId, dismiss }: Props) {
  const { reportEvent } = useQuillet();
  useEffect(
    () =>
      reportEvent({
        type: "interaction",
        interactionType: InteractionType.PromotionDetailsSheetShown,
        interactionValue: promotionId,
      }),
    [reportEvent, promotionId],
  );
  return (
    <>
      <ScrollView bounces={false} style={{ flexGrow: 0 }}>
        <VStack alignItems="center" gap="space-12" paddingVertical="space-32" paddingHorizontal="space-20">
          {imageUrl && (
            <FastImageBox
              source={{ uri: imageUrl }}
              width={128}
              height={128}
              borderRadius="radius-20"
              resizeMode="cover"
            />
          )}
          <Text
            variant="sectionTitle"
            textAlign="center"
            // Without a picture it stands beside the button that closes the sheet.
            marginHorizontal="space-24"
            accessibilityRole="header"
          >
            {title}
          </Text>
          <Text variant="bodySmall" textAlign="center" color="text-secondary">
            {description}
          </Text>
        </VStack>
      </ScrollView>
      <Box position="absolute" top={12} right={12}>
        <SheetCloseButton touchDiameter={ICON_SIZES.xxl} onClose={dismiss} />
      </Box>
    </>
  );
}
