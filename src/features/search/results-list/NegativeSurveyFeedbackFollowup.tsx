import { useState } from "react";
import { t } from "@/core/i18n/translator";
import { Button } from "@/shared/components/buttons/Button";
import { TextField } from "@/shared/components/forms/TextField";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { ActionableSheet } from "@/shared/components/sheets/ActionableSheet";
import { Text } from "@/shared/components/text/Text";

export interface SurveyFeedback {
  /** Their ids, as they were chosen. */
  categories: readonly string[];
  otherText: string;
}

interface Props {
  /** The one with the id "other" asks for a text. */
  feedbackCategories: readonly { id: string; label: string }[];
  onSubmit: (feedback: SurveyFeedback) => void;
}

/** The body of a sheet that asks what was not good. */
export function NegativeSurveyFeedbackFollowup({ feedbackCategories, onSubmit }: Props) {
  const [categories, setCategories] = useState<readonly string[]>([]);
  const [otherText, setOtherText] = useState("");
  const toggle = (id: string) =>
    setCategories(categories.includes(id) ? categories.filter((each) => each !== id) : [...categories, id]);
  const label = t("DiscoverySearch.QualitySurvey.OtherLabel");
  return (
    <ActionableSheet
      paddingTop="space-8"
      cta={{
        text: t("DiscoverySearch.QualitySurvey.Send"),
        onPress: () => onSubmit({ categories, otherText }),
      }}
    >
      <VStack gap="space-16" paddingBottom="space-24">
        <HStack flexWrap="wrap" gap="space-8">
          {feedbackCategories.map((category) => (
            <Button
              key={category.id}
              size="l"
              variant={categories.includes(category.id) ? "secondary" : "tertiary"}
              text={category.label}
              accessibilityState={{ selected: categories.includes(category.id) }}
              testID="FEEDBACK_CATEGORY_BUTTON"
              onPress={() => toggle(category.id)}
            />
          ))}
        </HStack>
        {categories.includes("other") && (
          <VStack gap="space-8" testID="OTHER_TEXT_INPUT">
            <Text variant="caption">{label}</Text>
            <TextField
              label=""
              accessibilityLabel={label}
              placeholder={t("DiscoverySearch.QualitySurvey.OtherPlaceholder")}
              multiline
              maxLength={1000}
              includeClearButton="never"
              value={otherText}
              onChangeText={setOtherText}
            />
          </VStack>
        )}
      </VStack>
    </ActionableSheet>
  );
}
