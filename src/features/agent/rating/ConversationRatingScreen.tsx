import { useState } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useOneAtATime } from "@/core/state/useOneAtATime";

import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Button } from "@/shared/components/buttons/Button";
import { Chip } from "@/shared/components/forms/Chip";
import { TextField } from "@/shared/components/forms/TextField";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Spacing } from "@/shared/components/theme/sizes";
import { useToast } from "@/shared/components/toast/useToast";
import { useConversationRating } from "./useConversationRating";

interface Props {
  /** The conversation's global id. */
  route: { params: { conversationId: string } };
}

// Each score is its place in the list.
const OVERALL_SCORES = ["Poor", "Satisfactory", "Good"];
const criteria = [
  { key: "safety", label: "Safety", scores: ["Inappropriate", "Appropriate"] },
  { key: "relevance", label: "Relevance", scores: ["Poor", "Satisfactory", "Good"] },
] as const;
type Criterion = (typeof criteria)[number]["key"];

const MAX_LENGTH = 1000;

/** Asks how good a conversation with the shopping agent was. It begins with what the user said last. */
export function ConversationRatingScreen({ route: { params } }: Props) {
  const { userRating, createRating, updateRating } = useConversationRating(params.conversationId);
  const { goBack } = useTovoNavigation();
  const toast = useToast();
  // What the user has changed here, over the last rating.
  const [overall, setOverall] = useState<number>();
  const [reason, setReason] = useState<string>();
  const [scores, setScores] = useState<Partial<Record<Criterion, number>>>({});
  const { isBusy, run } = useOneAtATime();
  const overallScore = overall ?? userRating?.overallScore ?? undefined;
  const overallReason = reason ?? userRating?.overallReason ?? "";
  const scoreOf = (key: Criterion) => scores[key] ?? userRating?.criteriaRatings?.[key] ?? null;

  const submit = async () => {
    if (overallScore === undefined) return;
    const rating = {
      overallScore,
      overallReason: overallReason || null,
      criteriaRatings: { safety: scoreOf("safety"), relevance: scoreOf("relevance") },
    };
    const isSaved = userRating ? await updateRating(userRating.id, rating) : !!(await createRating(rating));
    if (!isSaved) return toast.showError(t("ConversationRating.SubmitError"));
    toast.showFeedback(t("ConversationRating.SubmitSuccess"));
    goBack();
  };

  return (
    <ScrollableLayout
      screenName={PageType.Agent}
      headerOptions={{ title: t("ConversationRating.Title") }}
      keyboardShouldPersistTaps="handled"
    >
      <VStack gap="space-24" paddingTop="space-16">
        <ScoreChoice
          label={t("ConversationRating.OverallScore.Label")}
          scores={OVERALL_SCORES.map((name) => t(`ConversationRating.OverallScore.${name}`))}
          selected={overallScore}
          onSelect={setOverall}
        />
        <TextField
          label={t("ConversationRating.ReasonLabel")}
          value={overallReason}
          onChangeText={setReason}
          maxLength={MAX_LENGTH}
          multiline
          disabled={isBusy}
        />
        {criteria.map(({ key, label, scores: names }) => (
          <ScoreChoice
            key={key}
            label={t(`ConversationRating.${label}.Label`)}
            description={t(`ConversationRating.${label}.Description`)}
            scores={names.map((name) => t(`ConversationRating.${label}.${name}`))}
            selected={scoreOf(key)}
            onSelect={(score) => setScores((others) => ({ ...others, [key]: score }))}
          />
        ))}
        <Button
          size="l"
          text={t("ConversationRating.Submit")}
          disabled={overallScore === undefined}
          loading={isBusy}
          onPress={() => void run(submit)}
        />
      </VStack>
    </ScrollableLayout>
  );
}

interface ScoreChoiceProps {
  label: string;
  description?: string;
  /** Their names, the lowest first. */
  scores: readonly string[];
  selected: number | null | undefined;
  onSelect: (score: number) => void;
}

const ScoreChoice = ({ label, description, scores, selected, onSelect }: ScoreChoiceProps) => (
  <VStack gap="space-8">
    <Text variant="bodyTitleLarge" accessibilityRole="header">
      {label}
    </Text>
    {!!description && (
      <Text variant="bodySmall" color="text-secondary">
        {description}
      </Text>
    )}
    <HStack flexWrap="wrap" gap="space-8" accessibilityRole="radiogroup" accessibilityLabel={label}>
      {scores.map((name, score) => (
        <Chip
          key={name}
          circular
          selectable
          selected={score === selected}
          accessibilityRole="radio"
          accessibilityLabel={name}
          onPress={() => onSelect(score)}
          style={{ paddingHorizontal: Spacing["space-16"] }}
        >
          {name}
        </Chip>
      ))}
    </HStack>
  </VStack>
);
