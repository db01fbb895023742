import { Box } from "@app/minis-sdk";
import type { StyleProp, ViewStyle } from "react-native";
import Animated, { FadeInRight } from "react-native-reanimated";
import { ToggleButton } from "./ToggleButton";

interface MultipleChoiceProps {
  choices: readonly { label: string; value: string; disabled?: boolean }[];
  onChoiceSelected: (index: number, value: string) => void;
  /** Whether there can be several is up to you. */
  selectedIndexes: readonly number[];
  /** Of each button. */
  style?: StyleProp<ViewStyle>;
  /** They come in one after the other. Default true. */
  animated?: boolean;
}

const STAGGER = 50;

/** Answers to choose from, one below the other. */
export const MultipleChoice = ({
  choices,
  onChoiceSelected,
  selectedIndexes,
  style,
  animated = true,
}: MultipleChoiceProps) => (
  <Box>
    {choices.map(({ label, value, disabled }, index) => (
      <Animated.View key={value} entering={animated ? FadeInRight.delay(STAGGER * index) : undefined}>
        <Box marginBottom="xs" paddingHorizontal="xxxs">
          <ToggleButton
            label={label}
            selected={selectedIndexes.includes(index)}
            disabled={disabled}
            style={style}
            isListItem
            onPress={() => onChoiceSelected(index, value)}
          />
        </Box>
      </Animated.View>
    ))}
  </Box>
);
