import { Box, Button, RadioButton, Text } from "@app/minis-sdk";
import { useState } from "react";
import { ExtensionProviders } from "./ExtensionProviders";

interface SurveyChoice {
  label: string;
  /** One of a kind. */
  value: string;
}

interface SurveySingleResponseProps {
  title: string;
  choices: readonly SurveyChoice[];
  /** Stands in place of the choices from the fifth on, when there are more than five. */
  seeMoreChoice: SurveyChoice;
  /** With the place in what is shown. Also runs when a press takes the choice back. */
  onChoiceSelected: (index: number, value: string) => void;
  /** Whether the answer is given here. Otherwise each choice leads on. */
  singleQuestionSurvey?: boolean;
}

const MAX_CHOICES = 5;

/** A question with one answer. */
export function SurveySingleResponse({
  title,
  choices,
  seeMoreChoice,
  onChoiceSelected,
  singleQuestionSurvey = false,
}: SurveySingleResponseProps) {
  const [selectedIndex, setSelectedIndex] = useState<number>();
  const shown =
    choices.length > MAX_CHOICES ? [...choices.slice(0, MAX_CHOICES - 1), seeMoreChoice] : choices;
  return (
    <ExtensionProviders>
      <Box marginTop="m">
        <Text accessibilityRole="header" variant="sectionTitle" marginBottom="s">
          {title}
        </Text>
        {shown.map((choice, index) => {
          const press = () => {
            setSelectedIndex(index === selectedIndex ? undefined : index);
            onChoiceSelected(index, choice.value);
          };
          return (
            <Box key={choice.value} marginVertical="xxs">
              {singleQuestionSurvey && choice !== seeMoreChoice ? (
                <RadioButton size="l" text={choice.label} active={index === selectedIndex} onPress={press} />
              ) : (
                <Button
                  variant="tertiary"
                  size="l"
                  text={choice.label}
                  textAlign="left"
                  rightIcon="chevron-right"
                  onPress={press}
                />
              )}
            </Box>
          );
        })}
      </Box>
    </ExtensionProviders>
  );
}
