/*
 * Draws a picture with its label as a card that can be pressed. It keeps no state: the parent says
 * whether it is selected and what a press does.
 */
import { Box, ImageBox, PressableAnimated, Text } from "@app/minis-legacy-sdk";

interface Props {
  label: string;
  /**
   * Read aloud after the label and the article "a", as in "Ben, a man with red hair", so it must
   * not bring its own article.
   */
  value: string;
  imageUrl: string;
  disabled?: boolean;
  isSelected: boolean;
  onSelect: () => void;
}

/**
 * Selection changes only the border's colour; its width stays 1, so nothing shifts.
 */
export const ImageChoice = ({ label, value, imageUrl, disabled = false, isSelected, onSelect }: Props) => (
  <PressableAnimated
    accessibilityRole="button"
    accessibilityLabel={`${label}, a ${value}`}
    aria-selected={isSelected}
    disabled={disabled}
    opacityOnPress={false}
    isListItem
    onPress={onSelect}
  >
    <Box
      padding="xs"
      gap="xs"
      borderRadius="l"
      borderWidth={1}
      borderColor={isSelected ? "foregrounds-regular" : "borders-regular"}
    >
      <ImageBox
        source={{ uri: imageUrl }}
        aspectRatio={0.77}
        borderRadius="m"
        backgroundColor="backgrounds-placeholder"
      />
      <Text textAlign="center" numberOfLines={2}>
        {label}
      </Text>
    </Box>
  </PressableAnimated>
);
