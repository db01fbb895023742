import { Avatar } from "@/shared/components/avatar/Avatar";
import { type AvatarSize, avatarSize } from "@/shared/components/avatar/avatarSizes";
import { MerchantAvatar } from "@/shared/components/avatar/MerchantAvatar";
import { Icon } from "@/shared/components/icons/Icon";
import { iconsMap } from "@/shared/components/icons/iconsMap";
import { TovoWordmark } from "@/shared/components/icons/logos";
import type { IconName } from "@/shared/components/icons/types";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { createReducedImageFromUrl } from "@/shared/components/images/imageRecord";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTheme } from "@/shared/components/theme/theme";

const thumbhash = "3gcKbZpwd3eAiHh3iHiIiHR/B4eI";
const missing = createReducedImageFromUrl("https://localhost/missing.png");
const preview = { ...missing, thumbhash };

/** Icons, pictures that never load, and avatars. */
export default function PicturesGallery() {
  const { colors } = useTheme();
  return (
    <VStack backgroundColor="bg" padding="screen-margin" gap="section-gap">
      <TovoWordmark color={colors["text-brand"]} />
      <HStack flexWrap="wrap" gap="space-12">
        {(Object.keys(iconsMap) as IconName[]).map((name) => (
          <VStack key={name} width={72} alignItems="center" gap="space-4">
            <Icon name={name} size="xl" />
            <Text variant="caption" color="text-secondary" textAlign="center">
              {name}
            </Text>
          </VStack>
        ))}
      </HStack>
      <HStack gap="space-12">
        <FastImageBox
          source={{ uri: missing.url }}
          thumbhash={thumbhash}
          width={120}
          height={80}
          borderRadius="radius-12"
        />
        <FastImageBox
          source={{ uri: missing.url }}
          width={80}
          height={80}
          backgroundColor="bg-fill-placeholder"
        />
      </HStack>
      {(Object.keys(avatarSize) as AvatarSize[]).map((size) => (
        <HStack key={size} flexWrap="wrap" gap="space-16" alignItems="center">
          <Avatar size={size} name="Bright Home" />
          <Avatar size={size} image={preview} borderColor="border" />
          <Avatar
            size={size}
            name="The Lamp"
            shape="circle"
            backgroundColor="bg-fill-brand"
            foregroundColor="text-fixed-light"
          />
          {size !== "xxl" && <MerchantAvatar size={size} rezeName="Olive" showTovoCash />}
          {size !== "xxl" && (
            <MerchantAvatar size={size} rezeName="Olive" showTovoCash featuredIn={["Spring"]} />
          )}
        </HStack>
      ))}
    </VStack>
  );
}
