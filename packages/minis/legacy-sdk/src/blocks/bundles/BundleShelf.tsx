/*
 * Sets cards side by side on a shelf that stops at them as it scrolls, and gives them a common
 * frame and inner layout. BundleShelf knows nothing about its items: callers provide the key and
 * the drawing. What they draw is built on BundleCard, which places a picture beside the texts and
 * makes the whole card pressable.
 */
import { Box, PressableAnimated, Shelf, Text, useTextScaleSettings, useTheme } from "@app/minis-sdk";
import type { ReactNode } from "react";
import { useWindowDimensions } from "react-native";
import { snapping, snapTarget } from "@/core/lib/snapping";
import { ExtensionProviders } from "../ExtensionProviders";

/** The side of a picture on a card, in points. */
export const PICTURE_SIZE = 104;
/**
 * Only a floor: a card with more text grows beyond it.
 */
const MIN_HEIGHT = 116;

interface ShelfProps<Bundle> {
  title: string;
  bundles: readonly Bundle[];
  /**
   * Must differ for each bundle, since the list tells its items apart by it.
   */
  keyOf: (bundle: Bundle) => string;
  renderCard: (bundle: Bundle) => ReactNode;
}

/** Cards as wide as the page. The next one shows at its edge. */
export function BundleShelf<Bundle>({ title, bundles, keyOf, renderCard }: ShelfProps<Bundle>) {
  const { spacing } = useTheme();
  const { width } = useWindowDimensions();
  const pageWidth = width - 2 * spacing.gutter;
  // A single card fills the page width and doesn't scroll. With more, each is narrower by
  // spacing.s, which leaves room for the next one to show.
  const isSingle = bundles.length === 1;
  // The style is taken out because the shelf sets a style of its own after the spread, which would
  // replace it. Both are joined there in one list.
  const { style, ...stops } = snapping({ interval: pageWidth - spacing.xs, margin: spacing.gutter });
  return (
    <ExtensionProviders>
      <Text accessibilityRole="header" variant="bodyTitleLarge" marginBottom="s">
        {title}
      </Text>
      <Shelf
        data={bundles}
        keyExtractor={keyOf}
        scrollEnabled={!isSingle}
        spaceBetweenItems={spacing.s}
        {...stops}
        style={[style, { marginHorizontal: -spacing.gutter, marginBottom: spacing.s }]}
        renderItem={({ item }) => (
          <Box
            width={isSingle ? pageWidth : pageWidth - spacing.s}
            minHeight={MIN_HEIGHT}
            borderRadius="m"
            borderWidth={1}
            borderColor="borders-regular"
            backgroundColor="backgrounds-regular"
            style={snapTarget}
          >
            {renderCard(item)}
          </Box>
        )}
      />
    </ExtensionProviders>
  );
}

interface CardProps {
  picture?: ReactNode;
  /** The texts and the button, from top to bottom. */
  children: ReactNode;
  onPress: () => void;
}

/** What stands on such a card. A press anywhere is one on its button. */
export function BundleCard({ picture, children, onPress }: CardProps) {
  // The direction follows the text scale settings instead of being a fixed row.
  const { flexDirection } = useTextScaleSettings();
  return (
    <PressableAnimated
      isListItem
      bounceOnPress={false}
      opacityOnPress={false}
      android_ripple={{}}
      onPress={onPress}
    >
      <Box flexDirection={flexDirection} gap="xs-s" padding="m">
        {picture}
        <Box flexGrow={1} flexShrink={1} gap="xs-s" justifyContent="space-between">
          {children}
        </Box>
      </Box>
    </PressableAnimated>
  );
}
