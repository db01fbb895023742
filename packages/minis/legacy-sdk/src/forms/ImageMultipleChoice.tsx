import { Box, PressableAnimated, Spacing, Text } from "@app/minis-sdk";
import { useState } from "react";
import { ScrollView } from "react-native";
import { snapping, snapTarget } from "@/core/lib/snapping";
import { ImageBox } from "../basics/ImageBox";
import { resizeImage } from "../basics/resizeImage";

export interface ImageMultipleChoiceProps {
  choices: readonly { label: string; value: string; imageUrl?: string | null }[];
  onChoiceSelected: (index: number, value: string) => void;
  /** By default the last one that was chosen. */
  selectedIndexes?: readonly number[];
  /** The width of a picture in points. Default 120. */
  imageSize?: number;
  /** Whether scrolling stops at whole pictures. */
  snap?: boolean;
  /** Keeps the first and the last picture off the edges of a screen that the row reaches. Default 0. */
  margin?: number;
}

const GAP = Spacing.xs;

/** Pictures to choose from, side by side. */
export function ImageMultipleChoice({
  choices,
  onChoiceSelected,
  selectedIndexes,
  imageSize = 120,
  snap = false,
  margin = 0,
}: ImageMultipleChoiceProps) {
  const [chosen, setChosen] = useState<readonly number[]>([]);
  const selected = selectedIndexes ?? chosen;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ gap: GAP, paddingHorizontal: margin }}
      {...(snap && snapping({ interval: imageSize + GAP, margin }))}
    >
      {choices.map(({ label, value, imageUrl }, index) => (
        <Box key={value} width={imageSize} style={snap && snapTarget}>
          <PressableAnimated
            accessibilityRole="togglebutton"
            accessibilityLabel={label}
            aria-checked={selected.includes(index)}
            isListItem
            onPress={() => {
              setChosen([index]);
              onChoiceSelected(index, value);
            }}
          >
            <Box
              borderRadius="l"
              borderWidth={2}
              padding="xxxs"
              borderColor={selected.includes(index) ? "checkbox-checked" : "transparent"}
            >
              <ImageBox
                source={{ uri: resizeImage(imageUrl, imageSize) }}
                aspectRatio={1}
                borderRadius="m"
                backgroundColor="backgrounds-placeholder"
              />
            </Box>
            <Text variant="caption" textAlign="center" numberOfLines={2} marginTop="xxs">
              {label}
            </Text>
          </PressableAnimated>
        </Box>
      ))}
    </ScrollView>
  );
}
