import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import { FORM_FIELD_FOOTER_SPACING } from "./fieldLook";
import { TextFieldErrorFooter } from "./TextFieldErrorFooter";

interface TextFieldFooterProps {
  error: string | undefined;
  errorId?: string;
  count: string | undefined;
  /** There is no room for another character. */
  isFull?: boolean;
}

export function TextFieldFooter({ error, errorId, count, isFull = false }: TextFieldFooterProps) {
  if (!error && !count) return null;
  return (
    <Box flexDirection="row" gap="space-16" paddingHorizontal="space-16">
      <Box flex={1}>{!!error && <TextFieldErrorFooter id={errorId} message={error} />}</Box>
      {!!count && (
        <Text
          variant="caption"
          color={isFull ? "text-critical" : "text-tertiary"}
          marginTop={FORM_FIELD_FOOTER_SPACING}
        >
          {count}
        </Text>
      )}
    </Box>
  );
}
