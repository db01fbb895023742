/*
 * Shows the full description in a sheet for as long as the store's `descriptionFull` is set.
 * Pressing the shortened text sets it and dismissing the sheet clears it, so the two components
 * share nothing but the store. As there, a formatted block takes precedence over the paragraphs.
 */
import { Box, ScrollViewBottomSheet, Text } from "@app/minis-legacy-sdk";
import { useStore } from "./store/StoreProvider";
import { TextFormatted } from "./texts/TextFormatted";

/** All that the partner says of the product, in a sheet. */
export function DescriptionFull() {
  const { state, settings, setState } = useStore();
  const { inline_content, mini } = settings.offer?.description ?? {};
  if (!state.descriptionFull) return null;
  return (
    <ScrollViewBottomSheet
      variant="header"
      headerText={settings.translations?.description}
      onDismiss={() => setState({ descriptionFull: false })}
    >
      <Box padding="gutter" gap="s">
        {inline_content ? (
          <TextFormatted block={inline_content} name="description" />
        ) : (
          Object.entries(mini?.full ?? {}).map(([key, text]) => <Text key={key}>{text}</Text>)
        )}
      </Box>
    </ScrollViewBottomSheet>
  );
}
