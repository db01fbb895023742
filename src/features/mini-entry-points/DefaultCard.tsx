import { Button } from "@/shared/components/buttons/Button";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { resizeImageForFullWidth } from "@/shared/components/images/imageUrls";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { useEntryPoint } from "./context";
import { useOpenByPress } from "./useOpenByPress";

interface Props {
  title?: string | null;
  text?: string | null;
  image?: ImageRecord | null;
  actionText?: string | null;
  onPress: () => void;
}

export function DefaultCard() {
  const { title, text, image, actionText } = useEntryPoint("MiniDefaultCardEntryPoint");
  return <DefaultCardView {...{ title, text, image, actionText }} onPress={useOpenByPress()} />;
}

/** A mini advertises itself with a few words and a wide picture. */
export const DefaultCardView = ({ title, text, image, actionText, onPress }: Props) => (
  <Touchable isListItem onPress={onPress}>
    <VStack gap="space-12">
      <VStack gap="space-8">
        <Text variant="subtitle" numberOfLines={1}>
          {title}
        </Text>
        {!!text && (
          <Text variant="bodySmall" numberOfLines={2}>
            {text}
          </Text>
        )}
      </VStack>
      {image && (
        <FastImageBox
          source={{ uri: resizeImageForFullWidth(image) ?? undefined }}
          thumbhash={image.thumbhash}
          width="100%"
          aspectRatio={3.12}
          borderRadius="radius-12"
          backgroundColor="bg-fill-placeholder"
        />
      )}
      {!!actionText && (
        <Button
          variant="secondary"
          size="l"
          text={actionText}
          accessibilityLabel={actionText}
          onPress={onPress}
        />
      )}
    </VStack>
  </Touchable>
);
