import { TextButton } from "@/shared/components/small-views/TextButton";
import { useEntryPoint } from "./context";
import { useOpenByPress } from "./useOpenByPress";

/** A line of text that opens a mini. */
export function Link() {
  const { actionText } = useEntryPoint("MiniLinkEntryPoint");
  const open = useOpenByPress();
  if (!actionText) return null;
  return (
    <TextButton
      textVariant="buttonLarge"
      color="text-tertiary"
      textDecorationLine="underline"
      textAlign="center"
      flexGrow={1}
      accessibilityLabel={actionText}
      onPress={open}
    >
      {actionText}
    </TextButton>
  );
}
