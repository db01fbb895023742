import { useMemo } from "react";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import type { SectionUnderlay } from "@/features/feed/serverTypes";
import { useUrlNavigationHandler } from "@/navigation/links/openUrl";
import { useReturnsToApp } from "@/platform/appState";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { EventCountdown } from "./EventCountdown";
import { strip } from "./strip";

/** Counts down to the end of the day. */
export function CountdownUnderlay({ underlay }: { underlay: SectionUnderlay<"CountdownUnderlay"> }) {
  const openUrl = useUrlNavigationHandler();
  const returns = useReturnsToApp();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the day stays until the user comes back, maybe on the next.
  const end = useMemo(endOfToday, [underlay, returns]);
  const press = () => {
    const url = underlay.countdownAction?.url;
    if (url) safeFireAndForget(() => openUrl({ url }));
  };
  return (
    <Touchable onPress={press}>
      <HStack
        width="100%"
        flexWrap="wrap"
        alignItems="center"
        justifyContent="center"
        gap="space-8"
        borderBottomLeftRadius="radius-20"
        borderBottomRightRadius="radius-20"
        style={strip}
      >
        <Text variant="bodyTitleSmall">{underlay.label}</Text>
        <EventCountdown toDate={end} testId="countdown-underlay" />
      </HStack>
    </Touchable>
  );
}

const endOfToday = () => new Date(new Date().setHours(23, 59, 59, 0)).toISOString();
