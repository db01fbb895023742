/*
 * Draws the theme's text variants, colours and shadows by walking through the keys that useTheme
 * returns, so a token added to the theme shows up here by itself. Colour names are split by their
 * prefix: those for text are written on several fills, and the others become swatches. After the
 * tokens come single samples of raised boxes, a pressable card with a divider and text field, and
 * two gradients. Nothing here holds state.
 */
import { Box } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { HighlightElevatedBox } from "@/shared/components/box/HighlightElevatedBox";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { TOVO_CASH_COLORS } from "@/shared/components/gradient/tovoCashColors";
import { Divider } from "@/shared/components/layout/Divider";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PressableText } from "@/shared/components/text/PressableText";
import { Text } from "@/shared/components/text/Text";
import { TextInput } from "@/shared/components/text/TextInput";
import { type ColorToken, useTheme } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";

/**
 * The backgrounds on which the text colours are tried, so that their contrast can be compared. The
 * const assertion keeps the entries as literal names, which backgroundColor and the keys below can
 * use without a cast.
 */
const fills = [
  "bg",
  "bg-fill",
  "bg-fill-secondary",
  "bg-fill-brand-banner",
  "bg-fill-critical-secondary",
] as const;

/** Text, colours, shadows and the other pieces that everything is built from. */
export default function FoundationGallery() {
  // Read through the hook and not from a constant, so the gallery shows the values of the theme in
  // force where it is rendered.
  const { textVariants, colors, shadowVariants } = useTheme();
  // Used twice below, with opposite filters on the prefix "text". The cast is needed because
  // Object.keys is typed as returning plain strings.
  const names = Object.keys(colors) as ColorToken[];
  // On the fills, names containing "fixed" or "inverse" are skipped: text-secondary is drawn,
  // text-inverse and text-fixed-light are not. The swatches leave out whatever starts with "text",
  // so those skipped names appear in neither place. In the sentence about arrival, the bold word
  // and the link are nested inside one Text, which lets them flow and wrap as a single line of
  // text.
  return (
    <VStack backgroundColor="bg" padding="screen-margin" gap="section-gap">
      <VStack gap="space-8">
        {(Object.keys(textVariants) as (keyof typeof textVariants)[]).map((variant) => (
          <Text key={variant} variant={variant}>
            {variant} – €24.90
          </Text>
        ))}
        <Text color="text-secondary">
          Arrives <Text fontWeight="700">tomorrow</Text>,{" "}
          <PressableText color="text-brand">track it</PressableText>
        </Text>
      </VStack>

      {fills.map((fill) => (
        <Box key={fill} backgroundColor={fill} borderRadius="radius-16" padding="card-padding">
          <Text variant="captionBold">{fill}</Text>
          {names
            .filter((name) => name.startsWith("text") && !/fixed|inverse/.test(name))
            .map((name) => (
              <Text key={name} variant="bodySmall" color={name}>
                {name}
              </Text>
            ))}
        </Box>
      ))}

      <HStack flexWrap="wrap" gap="space-12">
        {names
          .filter((name) => !name.startsWith("text"))
          .map((name) => (
            <VStack key={name} width={100} gap="space-4">
              <Box
                height={44}
                borderRadius="radius-12"
                borderWidth={1}
                borderColor="border"
                backgroundColor={name}
              />
              <Text variant="badge" color="text-tertiary">
                {name}
              </Text>
            </VStack>
          ))}
      </HStack>

      <HStack flexWrap="wrap" gap="space-24">
        {(Object.keys(shadowVariants) as (keyof typeof shadowVariants)[]).map((shadow) => (
          <ElevatedBox
            key={shadow}
            shadow={shadow}
            borderRadius="radius-16"
            padding="card-padding"
            width={90}
          >
            <Text variant="captionMedium">{shadow}</Text>
          </ElevatedBox>
        ))}
      </HStack>

      <HighlightElevatedBox shadow="m" borderRadius="radius-16">
        <Text variant="subtitle" padding="card-padding">
          High above the page
        </Text>
      </HighlightElevatedBox>

      <Touchable onPress={() => undefined}>
        <ElevatedBox shadow="s" borderRadius="radius-20" padding="card-padding" gap="space-12">
          <Text variant="subtitle">A card to press</Text>
          <Divider variant="list_divider" />
          <TextInput placeholder="A bare text field" />
        </ElevatedBox>
      </Touchable>

      <LinearGradient {...TOVO_CASH_COLORS.avatarBorderGradient} style={{ height: 60, borderRadius: 16 }} />
      <LinearGradient
        {...TOVO_CASH_COLORS.featuredAvatarBorderGradient}
        style={{ height: 60, borderRadius: 16 }}
      />
    </VStack>
  );
}
