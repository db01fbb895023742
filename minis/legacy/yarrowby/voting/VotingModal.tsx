import { Box, Icon, Modal, ModalSafeArea, MultipleChoice, Text } from "@app/minis-legacy-sdk";
import { useEffect, useState } from "react";
import { ScrollView } from "react-native";
import { MENU_STATE, useUIContext } from "../state/UIProvider";
import { useVotingContext } from "./VotingProvider";

interface Props {
  isOpen: boolean;
  onDismiss: () => void;
}

/** The viewer sees for a moment what they have chosen. */
const CLOSE_DELAY = 800;

/** What the show asks its audience. */
export function VotingModal({ isOpen, onDismiss }: Props) {
  const { votingState, vote } = useVotingContext();
  const { setUIState } = useUIContext();
  const { activeQuestion, answerIdChosen, votesCast } = votingState;
  const [isClosing, setClosing] = useState(false);

  useEffect(() => {
    if (!isOpen) setClosing(false);
    if (!isOpen || !isClosing) return;
    const timer = setTimeout(() => setUIState({ currentMenu: MENU_STATE.closed }), CLOSE_DELAY);
    return () => clearTimeout(timer);
  }, [isOpen, isClosing, setUIState]);

  if (!activeQuestion) return null;
  const { text, answers, maxVotesAllowed } = activeQuestion;
  const isUnlimited = maxVotesAllowed === null;
  function choose(answerId: unknown) {
    if (answerIdChosen !== undefined) return;
    if (typeof answerId === "string") vote(answerId);
    if (!isUnlimited) setClosing(true);
  }
  return (
    <Modal isOpen={isOpen} onDismiss={onDismiss} headerLayoutVariant="overlay">
      <ScrollView>
        <Box padding="s" gap="s" backgroundColor="backgrounds-regular">
          <ModalSafeArea justifyContent="center">
            <Text variant="sectionTitle" textAlign="center" accessibilityRole="header">
              {text}
            </Text>
          </ModalSafeArea>
          {isUnlimited && (
            <Text textAlign="center" color="foregrounds-secondary" accessibilityLiveRegion="polite">
              {votesCast > 0 ? `${votesCast} votes cast` : " "}
            </Text>
          )}
          <MultipleChoice
            choices={answers.map((answer) => ({ label: answer.text, value: answer.id }))}
            selectedIndexes={answers.flatMap(({ id }, index) => (id === answerIdChosen ? index : []))}
            onChoiceSelected={(_, answerId) => choose(answerId)}
          />
          {isUnlimited && (
            <Box flexDirection="row" alignItems="center" justifyContent="center" gap="xs">
              <Icon name="information" size="xs" color="foregrounds-secondary" />
              <Text variant="caption" color="foregrounds-secondary">
                Unlimited votes allowed
              </Text>
            </Box>
          )}
        </Box>
      </ScrollView>
    </Modal>
  );
}
