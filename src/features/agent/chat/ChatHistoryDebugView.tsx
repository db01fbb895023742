import { t } from "@/core/i18n/translator";
import { useQuery } from "@/network/hooks/useQuery";
import { clipboard } from "@/platform/clipboard";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useToast } from "@/shared/components/toast/useToast";
import { ChatHistoryDebugDocument } from "./chat.generated";

/** For staff: what the server remembers of a chat. */
export function ChatHistoryDebugView({ memoryKey }: { memoryKey: string }) {
  const { showFeedback } = useToast();
  const { data } = useQuery(ChatHistoryDebugDocument, {
    variables: { memoryKey },
    fetchPolicy: "network-only",
  });
  const entries = data?.chatHistoryDebug ?? [];
  const copy = async () => {
    await clipboard.setText(JSON.stringify(entries, null, 2));
    showFeedback(t("TovoAssistant.History.Copied"));
  };
  return (
    <VStack gap="space-8" padding="screen-margin">
      {entries.map(({ by, to, message }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: entries have no id, and keep their places.
        <Text key={index} variant="bodySmall">{`${by} → ${to}: ${message}`}</Text>
      ))}
      <Button variant="secondary" text={t("TovoAssistant.History.Copy")} onPress={() => void copy()} />
    </VStack>
  );
}
