import { type Ref, useImperativeHandle, useState } from "react";
import { t } from "@/core/i18n/translator";
import { TextAreaOther } from "@/features/orders/problem-report/TextAreaOther";
import { Button } from "@/shared/components/buttons/Button";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { SurveyTitle } from "./SurveyTitle";

const categories = {
  connection_issues: "ConnectionIssues",
  slow_updates: "SlowUpdates",
  wrong_status: "WrongStatus",
  missing_info: "MissingInfo",
  other: "Other",
} as const;
type Category = keyof typeof categories;

export interface FeedbackSheetHandle {
  /** In the order in which they were chosen; the text only with "other". */
  getData: () => { categories: readonly Category[]; body?: string };
}

const textOf = (name: string) => t(`OrderTrackingCSAT.FeedbackSheet.${name}`);

/** What is wrong with tracking, for a user who isn't happy with it. */
export function FeedbackSheet({ ref }: { ref?: Ref<FeedbackSheetHandle> }) {
  const [chosen, setChosen] = useState<readonly Category[]>([]);
  const [text, setText] = useState("");
  const hasText = chosen.includes("other");
  useImperativeHandle(ref, () => ({
    getData: () => ({ categories: chosen, ...(hasText && { body: text }) }),
  }));
  const toggle = (category: Category) =>
    setChosen((before) =>
      before.includes(category) ? before.filter((it) => it !== category) : [...before, category],
    );

  return (
    <VStack gap="space-24" paddingHorizontal="screen-margin" marginTop="-space-24">
      <SurveyTitle>{textOf("Title")}</SurveyTitle>
      <HStack flexWrap="wrap" gap="space-12">
        {(Object.keys(categories) as Category[]).map((category) => (
          <Button
            key={category}
            size="m"
            variant={chosen.includes(category) ? "secondary" : "tertiary"}
            text={textOf(`Categories.${categories[category]}.Title`)}
            accessibilityLabel={textOf(`Categories.${categories[category]}.A11yLabel`)}
            accessibilityState={{ selected: chosen.includes(category) }}
            onPress={() => toggle(category)}
          />
        ))}
      </HStack>
      {hasText && (
        <VStack gap="space-8">
          <Text variant="caption">{textOf("OtherFeedbackInput.Label")}</Text>
          <TextAreaOther
            accessibilityLabel={textOf("OtherFeedbackInput.Label")}
            placeholder={textOf("OtherFeedbackInput.Placeholder")}
            value={text}
            onChangeText={setText}
          />
        </VStack>
      )}
    </VStack>
  );
}
