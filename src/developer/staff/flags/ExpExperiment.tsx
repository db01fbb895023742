import { Box } from "@/shared/components/box/Box";
import { Select } from "@/shared/components/forms/Select";
import { Card } from "@/shared/components/small-views/Card";
import { Text } from "@/shared/components/text/Text";
import { FlagDescription, FlagName, type FlagRowProps } from "./FlagRow";
import { OverrideCheckbox } from "./OverrideCheckbox";
import { SlackChannels } from "./SlackChannels";
import { useBusyChange } from "./useBusyChange";

/** An experiment with variants to choose from. */
export function ExpExperiment({ flag, onChangeOverrideValue }: FlagRowProps) {
  const { clientAware, overridden, selectedVariant, variants, variantIdentifiers } = flag;
  const { isBusy, change } = useBusyChange(onChangeOverrideValue);
  return (
    <Card gap="space-8">
      <FlagName flag={flag} />
      <FlagDescription flag={flag} />
      <SlackChannels channels={flag.slackChannels} />
      {clientAware ? (
        <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap="space-12">
          <OverrideCheckbox
            value={overridden}
            isBusy={isBusy}
            onChange={(isOverridden) => change(isOverridden ? null : selectedVariant)}
          />
          <Box flexGrow={1} flexBasis={150}>
            <Select
              label="Experiment variant"
              items={variants.map((label, index) => ({ label, value: variantIdentifiers?.[index] || label }))}
              selectedValue={selectedVariant}
              onSelectValue={(variant) => change(variant || null)}
            />
          </Box>
        </Box>
      ) : (
        <Box
          alignSelf="flex-start"
          backgroundColor="bg-fill-secondary"
          borderRadius="radius-max"
          paddingHorizontal="space-12"
          paddingVertical="space-4"
        >
          <Text variant="bodySmall">{selectedVariant}</Text>
        </Box>
      )}
    </Card>
  );
}
