import { safeFireAndForget } from "@/core/crash/bugsnag";
import { openInOtherApp } from "@/platform/otherApps";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";

const SLACK_ORIGIN = process.env.EXPO_PUBLIC_SLACK_URL ?? "https://slack.com";

/** Where a flag is talked about. */
export const SlackChannels = ({ channels = [] }: { channels?: readonly string[] }) =>
  channels.map((channel) => (
    <Touchable
      key={channel}
      accessibilityRole="link"
      accessibilityLabel={`#${channel}`}
      onPress={() =>
        safeFireAndForget(() =>
          openInOtherApp(`${SLACK_ORIGIN}/app_redirect?channel=${encodeURIComponent(channel)}`),
        )
      }
    >
      <HStack alignItems="center" gap="space-4">
        <Icon name="tovo-chat" size="m" color="text-secondary" />
        <Text variant="bodySmall">{`#${channel}`}</Text>
      </HStack>
    </Touchable>
  ));
