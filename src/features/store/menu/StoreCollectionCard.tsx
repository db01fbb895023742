import type { Ref } from "react";
import { type HostInstance, Platform } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { resizeImageForPixelRatio } from "@/shared/components/images/imageUrls";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface Props {
  title?: string | null;
  image?: ImageRecord | null;
  hasShadow?: boolean;
  /** Width over height. Default 1. */
  imageAspectRatio?: number;
  imageRef?: Ref<HostInstance>;
  onPress: () => void;
}

const IMAGE_WIDTH = 300;

/** A collection as a framed picture over its name. */
export const StoreCollectionCard = ({
  title,
  image,
  hasShadow,
  imageAspectRatio = 1,
  imageRef,
  onPress,
}: Props) => (
  <Touchable
    testID="COLLECTION_PREVIEW"
    accessibilityRole="button"
    accessibilityLabel={title ?? undefined}
    onPress={onPress}
  >
    <VStack gap="space-8">
      <ElevatedBox
        shadow={hasShadow && Platform.OS === "ios" ? "l" : undefined}
        padding="space-4"
        borderRadius="radius-20"
        borderWidth={0.5}
        borderColor="bg-overlay-highlight"
        backgroundColor="bg-overlay-fixed-light-10"
      >
        <Box
          ref={imageRef}
          width="100%"
          aspectRatio={imageAspectRatio}
          borderRadius="radius-16"
          overflow="hidden"
          backgroundColor="bg-overlay-fixed-dark-10"
        >
          {image?.url && (
            <FastImageBox
              source={{ uri: resizeImageForPixelRatio(image, IMAGE_WIDTH) ?? undefined }}
              thumbhash={image.thumbhash}
              resizeMode="cover"
              width="100%"
              height="100%"
              backgroundColor="bg-overlay-highlight-inverse"
            />
          )}
        </Box>
      </ElevatedBox>
      <Text variant="bodyTitleSmall" marginHorizontal="space-8">
        {title}
      </Text>
    </VStack>
  </Touchable>
);
