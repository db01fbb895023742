/*
 * Draws the app's icons, pictures, codes and avatars on one page, in their sizes and in awkward
 * states. The icons and avatar sizes are read from the app's own tables, so new entries turn up
 * without a change here. The sample pictures are made once when the module loads and then shared:
 * one from the CDN, one worked out from a thumbhash and one at an address that isn't meant to
 * answer. Mixing them shows how a component looks with a picture, without one and with one that
 * fails.
 */
import { CDN_ORIGIN } from "@/core/endpoints";
import { QrCode } from "@/platform/QrCode";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { type AvatarSize, avatarSize } from "@/shared/components/avatar/avatarSizes";
import { MerchantAvatar } from "@/shared/components/avatar/MerchantAvatar";
import { StackedAvatars } from "@/shared/components/avatar/StackedAvatars";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { iconsMap } from "@/shared/components/icons/iconsMap";
import { TovoWordmark } from "@/shared/components/icons/logos";
import type { IconName } from "@/shared/components/icons/types";
import { Collage } from "@/shared/components/images/Collage";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { createReducedImageFromUrl } from "@/shared/components/images/imageRecord";
import { LineItemImage } from "@/shared/components/images/LineItemImage";
import { ProductCollage } from "@/shared/components/images/ProductCollage";
import { ProductImage } from "@/shared/components/images/ProductImage";
import { SvgUriWithCache } from "@/shared/components/images/SvgUriWithCache";
import { getThumbhashDataURL } from "@/shared/components/images/thumbhash";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTheme } from "@/shared/components/theme/theme";

/**
 * Used twice: as the placeholder of a picture that fails to load, and as the source of `picture`.
 */
const thumbhash = "3gcKbZpwd3eAiHh3iHiIiHR/B4eI";
/**
 * Kept as a source object because `FastImageBox` takes one; the other components are given its
 * `uri` alone.
 */
const missing = { uri: "https://localhost/missing.png" };
/**
 * Comes last in the row of `ProductCollage` samples, which take the first 0, 1, 2 and 3 of `shoe`,
 * `picture` and this one. Only the collage of three therefore has a picture that fails, and the
 * first has none at all.
 */
const missingPicture = createReducedImageFromUrl(missing.uri);
/**
 * `LineItemImage` and `ProductCollage` take the whole record, while `Collage` is given plain
 * addresses and so gets `shoe.url`.
 */
const shoe = createReducedImageFromUrl(`${CDN_ORIGIN}/cdn/category-3`);
/**
 * The picture is contained in its own address as a data URL, so it needs no request. The fallback
 * keeps the argument a string if no data URL can be made.
 */
const picture = createReducedImageFromUrl(getThumbhashDataURL(thumbhash) ?? "");

/** Icons, pictures and avatars. Some pictures never load. */
export default function PicturesGallery() {
  // Colours are read from the theme for the wordmark and the SVG, which are given a colour value;
  // other components here take a token's name. In the `Collage` row the last picture is swapped
  // for the missing one: a count of 3 gives shoe, shoe, missing, and a count of 1 only the missing
  // one. The counts must start at 1, because `with(-1, …)` throws on an empty array. The merchant
  // avatars leave out the size “xxl”, which the plain ones do show.
  const { colors } = useTheme();
  return (
    <VStack backgroundColor="bg" padding="screen-margin" gap="section-gap">
      <TovoWordmark color={colors["text-brand"]} />
      <HStack flexWrap="wrap" gap="space-12">
        {(Object.keys(iconsMap) as IconName[]).map((name) => (
          <VStack key={name} width={92} alignItems="center" gap="space-4">
            <Icon name={name} size="xl" />
            <Text variant="caption" color="text-secondary" textAlign="center">
              {name}
            </Text>
          </VStack>
        ))}
      </HStack>
      <HStack gap="space-12">
        <FastImageBox
          source={missing}
          thumbhash={thumbhash}
          width={120}
          height={80}
          borderRadius="radius-12"
        />
        <FastImageBox source={missing} width={80} height={80} backgroundColor="bg-fill-placeholder" />
        <Box width={80}>
          <ProductImage uri={picture.url} imageAspectRatio={1} borderRadius="radius-12" />
        </Box>
      </HStack>
      <SvgUriWithCache
        uri={`${CDN_ORIGIN}/cdn/tovo-promise.svg`}
        width={110}
        height={24}
        color={colors["text-brand"]}
      />
      <HStack gap="space-12">
        <QrCode value="gid://corvane/Order/71" size={156} accessibilityLabel="Code of an order" />
        <QrCode value={`${CDN_ORIGIN}/${"long/".repeat(20)}`} size={156} accessibilityLabel="Long code" />
      </HStack>
      <HStack gap="space-12">
        <LineItemImage image={shoe} />
        <LineItemImage image={{ url: missing.uri }} imageSize={44} />
        <LineItemImage />
      </HStack>
      <HStack flexWrap="wrap" gap="space-12">
        {[1, 2, 3, 4, 7].map((count) => (
          <Collage key={count} images={Array(count).fill(shoe.url).with(-1, missing.uri)} />
        ))}
      </HStack>
      <HStack flexWrap="wrap" gap="space-12">
        {[0, 1, 2, 3].map((count) => (
          <ProductCollage
            key={count}
            title="Spring"
            images={[shoe, picture, missingPicture].slice(0, count)}
            cardWidth={160}
            aspectRatio={1.4}
            onPress={() => undefined}
          />
        ))}
      </HStack>
      <StackedAvatars
        avatars={[
          { displayName: "Olive" },
          { displayName: "Bright Home", image: picture },
          { displayName: "The Lamp" },
        ]}
      />
      {(Object.keys(avatarSize) as AvatarSize[]).map((size) => (
        <HStack key={size} flexWrap="wrap" gap="space-16" alignItems="center">
          <Avatar size={size} name="Bright Home" />
          <Avatar size={size} image={picture} borderColor="border" />
          <Avatar size={size} image={{ ...picture, sensitive: true }} />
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
