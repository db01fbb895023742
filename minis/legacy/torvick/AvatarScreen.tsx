/*
 * Lets the user pick one of the avatars and starts the generation with it. The selection is local
 * to this screen and is handed over only when the button is pressed.
 */
import { Box, Button } from "@app/minis-legacy-sdk";
import { chunk } from "es-toolkit/array/chunk";
import { useState } from "react";
import { ScrollView } from "react-native";
import { AVATARS, type Avatar } from "./avatars";
import { useGenerateViaAvatar } from "./generation/useGenerate";
import { HeaderRestart } from "./headers/HeaderRestart";
import { ImageChoice } from "./ImageChoice";

export function AvatarScreen() {
  const generate = useGenerateViaAvatar();
  // Empty until a card is pressed, which keeps the button disabled. Pressing the selected card
  // again empties it. Cards are compared by identity, which works because AVATARS is built once.
  const [selected, setSelected] = useState<Avatar>();
  // Index 0 is the box with the header and the button, so both stay in view while the cards
  // scroll. The eight avatars make four rows of two; labels serve as keys and must be unique.
  return (
    <ScrollView stickyHeaderIndices={[0]} bounces={false} overScrollMode="never">
      <Box padding="gutter" gap="s" backgroundColor="backgrounds-regular">
        <HeaderRestart />
        <Button
          size="l"
          text="Try it on!"
          disabled={!selected}
          onPress={() => selected && generate(selected)}
        />
      </Box>
      <Box gap="xs" paddingHorizontal="gutter" paddingBottom="gutter">
        {chunk(AVATARS, 2).map((pair) => (
          <Box key={pair[0]?.label} flexDirection="row" gap="xs">
            {pair.map((avatar) => (
              <Box key={avatar.label} flex={1}>
                <ImageChoice
                  label={avatar.label}
                  value={avatar.value}
                  imageUrl={avatar.thumbUrl}
                  isSelected={avatar === selected}
                  onSelect={() => setSelected(avatar === selected ? undefined : avatar)}
                />
              </Box>
            ))}
          </Box>
        ))}
      </Box>
    </ScrollView>
  );
}
