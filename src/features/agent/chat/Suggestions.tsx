import { shuffle } from "es-toolkit/array/shuffle";
import { t } from "@/core/i18n/translator";
import { useConst } from "@/core/state/hooks";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

const PROMPTS = ["Birthday", "Rain", "Kitchen", "Travel", "Baby", "Desk", "Sale", "Repair"];
const SHOWN = 4;

/** What one could ask. Others each time that the chat opens, and the same ones as long as it is open. */
export function Suggestions({ onSuggestion }: { onSuggestion: (prompt: string) => void }) {
  const shown = useConst(() => shuffle(PROMPTS).slice(0, SHOWN));
  return (
    <VStack alignItems="flex-start" gap="space-8" paddingVertical="space-16">
      <Text variant="bodyTitleSmall" accessibilityRole="header">
        {t("TovoAssistant.SuggestionsMessage")}
      </Text>
      {shown.map((name) => {
        const prompt = t(`TovoAssistant.Prompts.${name}`);
        return (
          <Button key={name} variant="outlined" size="s" text={prompt} onPress={() => onSuggestion(prompt)} />
        );
      })}
    </VStack>
  );
}
