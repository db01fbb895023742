import type { MasterFlagState } from "@/core/flags/useMasterFeatureList";
import { Box } from "@/shared/components/box/Box";
import { Switch } from "@/shared/components/forms/Switch";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Card } from "@/shared/components/small-views/Card";
import { Text } from "@/shared/components/text/Text";
import { OverrideCheckbox } from "./OverrideCheckbox";
import type { OverrideValue } from "./SettingsView";
import { SlackChannels } from "./SlackChannels";
import { useBusyChange } from "./useBusyChange";

export interface FlagRowProps {
  flag: MasterFlagState;
  onChangeOverrideValue: (value: OverrideValue, done: () => void) => void;
}

export function FlagRow({ flag, onChangeOverrideValue }: FlagRowProps) {
  const { enabled, overridden } = flag;
  const { isBusy, change } = useBusyChange(onChangeOverrideValue);
  return (
    <Card gap="space-8">
      <FlagName flag={flag} />
      <HStack alignItems="center" justifyContent="space-between" gap="space-8">
        <FlagDescription flag={flag} />
        <Switch
          accessibilityLabel={flag.name}
          value={enabled}
          onValueChange={(isOn) => onChangeOverrideValue(isOn, () => undefined)}
        />
      </HStack>
      <SlackChannels channels={flag.slackChannels} />
      <OverrideCheckbox
        value={overridden}
        isBusy={isBusy}
        onChange={(isOverridden) => change(isOverridden ? null : enabled)}
      />
    </Card>
  );
}

export const FlagName = ({ flag: { name, identifier } }: Pick<FlagRowProps, "flag">) => (
  <VStack>
    <Text variant="bodyTitleLarge">{name}</Text>
    <Text variant="bodyTitleSmall" color="text-secondary">
      {identifier}
    </Text>
  </VStack>
);

export const FlagDescription = ({ flag: { type, description } }: Pick<FlagRowProps, "flag">) => (
  <Box flexShrink={1}>
    <Text variant="bodySmall">{`[${type}] ${description}`}</Text>
  </Box>
);
