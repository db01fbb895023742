import { useState } from "react";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Slider } from "@/shared/components/forms/Slider";
import { Text } from "@/shared/components/text/Text";

interface Props {
  /** The share of requests that fail, from 0 to 1. */
  networkConditionerRate: number;
  onNetworkConditionerToggle: () => void;
  onNetworkConditionerErrorRate: (rate: number) => void;
}

export function NetworkConditionerView({
  networkConditionerRate: rate,
  onNetworkConditionerToggle,
  onNetworkConditionerErrorRate,
}: Props) {
  const isOn = rate > 0;
  const text = `${isOn ? "Disable" : "Enable"} Conditioner`;
  return (
    <Box margin="space-16" gap="space-16">
      <Text>{"Simulates network errors in the app's GraphQL requests."}</Text>
      <Button
        variant={isOn ? "primary" : "outlined"}
        text={text}
        accessibilityLabel={text}
        onPress={onNetworkConditionerToggle}
      />
      {isOn && <ErrorRate rate={rate} onChange={onNetworkConditionerErrorRate} />}
    </Box>
  );
}

function ErrorRate({ rate, onChange }: { rate: number; onChange: (rate: number) => void }) {
  // What the slider is told while a finger moves it would pull the thumb back.
  const [initialRate] = useState(rate);
  return (
    <Box marginBottom="space-16">
      <Text>{`Error rate: ${Math.round(rate * 100)}%`}</Text>
      <Slider
        accessibilityLabel="Error rate"
        value={initialRate * 100}
        maximumValue={100}
        step={1}
        onValueChange={(percent) => onChange(percent / 100)}
      />
    </Box>
  );
}
