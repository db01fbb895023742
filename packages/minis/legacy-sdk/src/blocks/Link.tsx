/*
 * Draws one centred, underlined line of text that is announced as a link and calls openMiniViewer
 * when pressed. It sits inside ExtensionProviders, so the line gets its block's spacing and
 * impression like the larger blocks do.
 */
import { PressableAnimated, Text } from "@app/minis-sdk";
import { useExtensionTovoActions } from "../bridge/useTovoActions";
import { ExtensionProviders } from "./ExtensionProviders";

/** A line of text that opens the mini. */
export function Link({ actionText }: { actionText: string }) {
  const { openMiniViewer } = useExtensionTovoActions();
  return (
    <ExtensionProviders>
      <PressableAnimated accessibilityRole="link" onPress={() => void openMiniViewer()}>
        <Text
          variant="buttonLarge"
          color="foregrounds-subdued"
          textAlign="center"
          textDecorationLine="underline"
          width="100%"
        >
          {actionText}
        </Text>
      </PressableAnimated>
    </ExtensionProviders>
  );
}
