import { ScrollView } from "react-native";
import { openUrl } from "@/navigation/links/openUrl";
import { log } from "@/observability/metrics";
import { Button } from "@/shared/components/buttons/Button";
import { serverButtonMap } from "@/shared/components/buttons/serverButtonMap";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import type { PromotionInnerBannerFragment } from "./promotions.generated";

interface Props {
  innerBanner: PromotionInnerBannerFragment;
  /** A promotion's claim is on its way. */
  claiming: boolean;
  /** Points. With very large text there is more. */
  maxHeight: number;
}

/** What a promotion is about, and the way to claim it. */
export function InnerBanner({ innerBanner, claiming, maxHeight }: Props) {
  const { title, description, image, action } = innerBanner;
  const { isAccessibleFontScale } = useTextScaleSettings();
  const open = (url: string) => openUrl({ url }).catch((error) => log(error, { url }));
  return (
    <ScrollView bounces={false} style={{ flexGrow: 0, maxHeight }}>
      <VStack gap="space-16" paddingTop="space-8" paddingHorizontal="screen-margin">
        <HStack gap="space-16" alignItems="center">
          {image && !isAccessibleFontScale && (
            <FastImageBox
              source={{ uri: image.url }}
              thumbhash={image.thumbhash}
              width={88}
              height={88}
              borderRadius="radius-16"
              resizeMode="cover"
            />
          )}
          <VStack flex={1} gap="space-4">
            {title && <Text variant="bodyTitleLarge">{title}</Text>}
            {description && (
              <Text variant="bodySmall" color="text-secondary">
                {description}
              </Text>
            )}
          </VStack>
        </HStack>
        {action?.url && (
          <Button
            size="m"
            variant={serverButtonMap[action.variant ?? "PRIMARY"] ?? "primary"}
            text={action.label ?? ""}
            loading={claiming}
            onPress={() => action.url && void open(action.url)}
          />
        )}
      </VStack>
    </ScrollView>
  );
}
