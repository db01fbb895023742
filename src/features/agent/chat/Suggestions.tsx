import { shuffle } from "es-toolkit/array/shuffle";
import { t } from "@/core/i18n/translator";
import { useConst } from "@/core/state/hooks";
import { Chip } from "@/shared/components/forms/Chip";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Spacing } from "@/shared/components/theme/sizes";

const PROMPTS = ["Birthday", "Rain", "Kitchen", "Travel", "Baby", "Desk", "Sale", "Repair"];
const SHOWN = 4;

/** What one could ask. Others each time that the chat opens, and the same ones as long as it is open. */
export function Suggestions({ onSuggestion }: { onSuggestion: (prompt: string) => void }) {
  const { isAccessibleFontScale } = useTextScaleSettings();
  const shown = useConst(() => shuffle(PROMPTS).slice(0, SHOWN));
  return (
    <VStack alignItems="flex-start" gap="space-8" paddingVertical="space-16">
      <Text variant="bodyTitleSmall" accessibilityRole="header">
        {t("TovoAssistant.SuggestionsMessage")}
      </Text>
      {shown.map((name) => {
        const prompt = t(`TovoAssistant.Prompts.${name}`);
        return (
          <Chip
            key={name}
            // Round ends would cut into a second line.
            circular={!isAccessibleFontScale}
            accessibilityRole="button"
            onPress={() => onSuggestion(prompt)}
            style={{ paddingHorizontal: Spacing["space-16"] }}
          >
            {prompt}
          </Chip>
        );
      })}
    </VStack>
  );
}
