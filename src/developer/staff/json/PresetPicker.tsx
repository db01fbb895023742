import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";

export interface Preset<Value = unknown> {
  name: string;
  value: Value;
}

interface Props<Value> {
  presets?: readonly Preset<Value>[];
  onPick: (value: Value) => void;
}

export const PresetPicker = <Value,>({ presets = [], onPick }: Props<Value>) => (
  <Box flexDirection="row" flexWrap="wrap" gap="space-8">
    {presets.map(({ name, value }) => (
      <Button key={name} size="s" variant="secondary" text={name} onPress={() => onPick(value)} />
    ))}
  </Box>
);
