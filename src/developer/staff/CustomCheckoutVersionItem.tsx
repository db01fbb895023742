import { useState } from "react";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Divider } from "@/shared/components/layout/Divider";
import { ContentMarginContainer } from "@/shared/components/small-views/ContentMarginContainer";
import { Text } from "@/shared/components/text/Text";
import { TextInput } from "@/shared/components/text/TextInput";
import { useTheme } from "@/shared/components/theme/theme";

interface Props {
  /** Draw the row once it is known: the field takes its text when it appears. */
  value: string | null | undefined;
  onValueChange: (version: string) => void;
}

/** Lets the web checkout run as a build that isn't released. */
export function CustomCheckoutVersionItem({ value, onValueChange }: Props) {
  const { colors } = useTheme();
  const [text, setText] = useState(value ?? "");
  const action = !value ? "Enable" : !text || text === value ? "Disable" : "Update";
  return (
    <>
      <ContentMarginContainer gap="space-12" paddingVertical="space-16">
        <Text>🛒 Pellow a specific checkout version by entering its commit sha below.</Text>
        <Box backgroundColor="bg-fill-secondary" borderRadius="radius-8" padding="space-12">
          <TextInput
            accessibilityLabel="Checkout version"
            autoCapitalize="none"
            autoCorrect={false}
            keyboardType="default"
            placeholder="<commit-sha>"
            placeholderTextColor={colors["text-secondary"]}
            value={text}
            onChangeText={setText}
          />
        </Box>
        <Button
          text={`${action} Custom Checkout Version`}
          variant={value ? "primary" : "outlined"}
          disabled={!text && !value}
          onPress={() => onValueChange(action === "Disable" ? "" : text)}
        />
      </ContentMarginContainer>
      <Divider variant="list_divider" />
    </>
  );
}
