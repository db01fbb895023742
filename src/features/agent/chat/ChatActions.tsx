import { useState } from "react";
import { t } from "@/core/i18n/translator";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface Props {
  onLike: () => void;
  onDislike: () => void;
}

/** Under an answer: takes the user's opinion once. */
export function ChatActions({ onLike, onDislike }: Props) {
  const [isGiven, setGiven] = useState(false);
  if (isGiven) {
    return (
      <Text variant="caption" color="text-secondary" marginBottom="space-16">
        {t("TovoAssistant.Feedback.Thanks")}
      </Text>
    );
  }
  const give = (tell: () => void) => () => {
    tell();
    setGiven(true);
  };
  return (
    <HStack gap="space-8" marginBottom="space-16">
      <Opinion icon="thumbs-up" label={t("TovoAssistant.Feedback.Like")} onPress={give(onLike)} />
      <Opinion icon="thumbs-down" label={t("TovoAssistant.Feedback.Dislike")} onPress={give(onDislike)} />
    </HStack>
  );
}

function Opinion({ icon, label, onPress }: { icon: IconName; label: string; onPress: () => void }) {
  const { isAccessibleFontScale } = useTextScaleSettings();
  return (
    <Touchable feedback="opacity" accessibilityRole="button" hitSlop={6} onPress={onPress}>
      <HStack
        alignItems="center"
        gap="space-4"
        paddingHorizontal="space-12"
        paddingVertical="space-8"
        backgroundColor="bg-fill-secondary"
        borderRadius="radius-max"
      >
        <Icon name={icon} size={isAccessibleFontScale ? "xl" : "m"} color="text-secondary" />
        <Text variant="bodySmall" color="text-secondary">
          {label}
        </Text>
      </HStack>
    </Touchable>
  );
}
