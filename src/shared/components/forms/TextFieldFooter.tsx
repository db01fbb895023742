import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import { FORM_FIELD_FOOTER_SPACING } from "./fieldLook";
import { TextFieldErrorFooter } from "./TextFieldErrorFooter";

interface TextFieldFooterProps {
  error: string | undefined;
  count: string | undefined;
}

export function TextFieldFooter({ error, count }: TextFieldFooterProps) {
  if (!error && !count) return null;
  return (
    <Box flexDirection="row" gap="space-16" paddingHorizontal="space-16">
      <Box flex={1}>{!!error && <TextFieldErrorFooter message={error} />}</Box>
      {!!count && (
        <Text variant="caption" color="text-tertiary" marginTop={FORM_FIELD_FOOTER_SPACING}>
          {count}
        </Text>
      )}
    </Box>
  );
}
