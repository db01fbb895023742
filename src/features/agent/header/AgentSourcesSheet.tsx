import { ScrollView } from "react-native";
import { parseUrl } from "@/core/url";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";

export interface AgentSource {
  url: string;
  title: string;
  description?: string;
  faviconUrl?: string;
}

interface Props {
  sources: readonly AgentSource[];
  onSourcePress: (url: string) => void;
}

/** What an answer was drawn from. */
export const AgentSourcesSheet = ({ sources, onSourcePress }: Props) => (
  <ScrollView bounces={false} style={{ flexGrow: 0 }}>
    {sources.map((source) => (
      <Touchable
        key={source.url}
        isListItem
        accessibilityRole="button"
        onPress={() => onSourcePress(source.url)}
      >
        <VStack gap="space-4" paddingHorizontal="screen-margin" paddingVertical="space-12">
          <Text variant="bodyTitleSmall" numberOfLines={2}>
            {source.title}
          </Text>
          {!!source.description && (
            <Text variant="bodySmall" color="text-secondary" numberOfLines={2}>
              {source.description}
            </Text>
          )}
          <SiteChip {...source} />
        </VStack>
      </Touchable>
    ))}
  </ScrollView>
);

function SiteChip({ url, faviconUrl }: AgentSource) {
  const host = getHostname(url);
  if (!host) return null;
  return (
    <HStack
      alignSelf="flex-start"
      alignItems="center"
      gap="space-4"
      maxWidth="100%"
      paddingHorizontal="space-8"
      paddingVertical="space-2"
      backgroundColor="bg-fill-secondary"
      borderRadius="radius-max"
    >
      {!!faviconUrl && (
        <FastImageBox source={{ uri: faviconUrl }} width={12} height={12} borderRadius="radius-max" />
      )}
      <Text variant="caption" color="text-secondary" numberOfLines={1} flexShrink={1}>
        {host}
      </Text>
    </HStack>
  );
}

/** The site of an address, as people know it; null for a text that names none. */
export const getHostname = (url: string) => parseUrl(url).host.replace(/^www\./, "") || null;
