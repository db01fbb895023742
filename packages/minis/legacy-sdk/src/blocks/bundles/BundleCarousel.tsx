/*
 * Lays out a title, an optional subtitle and a row of product cards, and leaves the drawing of
 * each card to the renderCard that it is given. Up to two cards share the width and stand still,
 * while three or more scroll sideways. The product and variant types are declared here as well, so
 * that the carousels and useChosenVariant agree on them.
 */
import { Box, type PickableOption, type PickableVariant, Text, useTextScaleSettings } from "@app/minis-sdk";
import type { ReactNode } from "react";
import { ScrollView, useWindowDimensions } from "react-native";
import type { ShownProduct, ShownVariant } from "../../products/records";
import { ScreenWidthContainer } from "../../products/ScreenWidthContainer";
import { ExtensionProviders } from "../ExtensionProviders";

export type BundleVariant = ShownVariant & PickableVariant;

export interface BundleProduct<Variant extends BundleVariant = BundleVariant> extends ShownProduct {
  options?: readonly PickableOption[] | null;
  /** Where the choice begins. */
  defaultVariant?: Variant | null;
  /**
   * May be a plain list or an object with nodes. When it yields nothing, useChosenVariant falls
   * back to defaultVariant alone.
   */
  variants?: readonly Variant[] | { nodes: readonly Variant[] } | null;
}

export interface BundleCarouselProps<Product> {
  products: readonly Product[];
  /** Default "Bundle and Save". */
  title?: string;
  subtitle?: string;
}

interface Props<Product> extends BundleCarouselProps<Product> {
  /** Keeps titles to one line, so that a longer one moves nothing below it. Very large text takes the lines it needs. */
  isOneLine?: boolean;
  /**
   * The index is the position in products, which the quantity carousel hands on to its caller.
   */
  renderCard: (product: Product, index: number) => ReactNode;
}

/** More than these scroll. */
const MAX_STILL = 2;

/** Products to put together, side by side. */
export function BundleCarousel<Product extends { id: string }>({
  products,
  title = "Bundle and Save",
  subtitle,
  isOneLine = false,
  renderCard,
}: Props<Product>) {
  const { width } = useWindowDimensions();
  const isScrollable = products.length > MAX_STILL;
  const { isAccessibleFontScale } = useTextScaleSettings();
  // Undefined means no limit. The title shrinks to fit, down to 0.8 of its size, only while it is
  // held to one line.
  const numberOfLines = isOneLine && !isAccessibleFontScale ? 1 : undefined;
  // In a window 400 points wide, three cards are 160 each, so the third is cut off and hints at
  // scrolling, while two cards grow to 180 each at most. The index in the key keeps a product that
  // is listed twice apart.
  const cards = (
    <Box
      flexDirection="row"
      gap="xs"
      paddingTop="xs-s"
      paddingLeft="gutter"
      paddingRight={isScrollable ? undefined : "gutter"}
    >
      {products.map((product, index) => (
        <Box
          key={`${product.id}-${index}`}
          {...(isScrollable ? { width: width / 2.5 } : { flex: 1, maxWidth: width / 2 - 20 })}
        >
          {renderCard(product, index)}
        </Box>
      ))}
    </Box>
  );
  return (
    <ExtensionProviders>
      <Box paddingTop="s" gap="xxs">
        <Text
          accessibilityRole="header"
          variant="bodyTitleLarge"
          numberOfLines={numberOfLines}
          adjustsFontSizeToFit={numberOfLines === 1}
          minimumFontScale={0.8}
        >
          {title}
        </Text>
        {!!subtitle && (
          <Text variant="bodySmall" color="foregrounds-subdued" numberOfLines={numberOfLines}>
            {subtitle}
          </Text>
        )}
        <ScreenWidthContainer>
          {isScrollable ? (
            <ScrollView horizontal showsHorizontalScrollIndicator={false}>
              {cards}
            </ScrollView>
          ) : (
            cards
          )}
        </ScreenWidthContainer>
      </Box>
    </ExtensionProviders>
  );
}
