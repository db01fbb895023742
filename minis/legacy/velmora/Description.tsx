/*
 * Shows a shortened description that opens the full one when pressed. The text is either a
 * formatted block, whose length is known only after layout, or paragraphs that the partner has
 * already cut. Pressing sets a flag in the store, which `DescriptionFull` reads to show its sheet.
 */
import { Box, Text, Touchable } from "@app/minis-legacy-sdk";
import { useState } from "react";
import { useStore } from "./store/StoreProvider";
import { TextFormatted } from "./texts/TextFormatted";

const MAX_HEIGHT = 90;

/** The beginning of what the partner says of the product. */
export function Description() {
  const { settings, setState } = useStore();
  const [isClipped, setClipped] = useState(false);
  const { enabled, inline_content, mini } = settings.offer?.description ?? {};
  if (!enabled) return null;
  // For a block the measured height decides whether there is more, for ready-made paragraphs the
  // partner's own flag. Without more, the text is no button and can't be pressed.
  const hasMore = inline_content ? isClipped : Boolean(mini?.read_more);
  const paragraphs = Object.entries(mini?.truncated ?? {});
  const readMore = (
    <Text fontSize={16} fontWeight="bold" color="foregrounds-primary">
      {settings.translations?.read_more}
    </Text>
  );
  return (
    <Box gap="xs">
      <Text accessibilityRole="header" fontSize={24} lineHeight={24} fontWeight="500">
        {settings.translations?.description}
      </Text>
      <Touchable
        accessibilityRole={hasMore ? "button" : undefined}
        disabled={!hasMore}
        onPress={() => setState({ descriptionFull: true })}
      >
        {inline_content ? (
          <>
            <TextFormatted
              block={inline_content}
              name="description"
              // Only once it is clear that there is more: a long paragraph cut to its lines would never get the link.
              numberOfLines={isClipped ? 4 : undefined}
              height={isClipped ? MAX_HEIGHT : undefined}
              onLayout={({ nativeEvent }) => {
                // Goes one way only. Once cut, the block measures within the limit, and resetting
                // the state then would make it grow and shrink in turns.
                if (nativeEvent.layout.height > MAX_HEIGHT) setClipped(true);
              }}
            />
            {isClipped && readMore}
          </>
        ) : (
          paragraphs.map(([key, text], index) => (
            <Text key={key}>
              {text} {hasMore && index === paragraphs.length - 1 && readMore}
            </Text>
          ))
        )}
      </Touchable>
    </Box>
  );
}
