import { Box, Avatar as Picture, Touchable } from "@app/minis-legacy-sdk";

interface Props {
  title: string;
  source: { uri: string } | null;
  onStoreProfilePress: () => void;
}

/** A store's logo, which opens the store's films. */
export const Avatar = ({ title, source, onStoreProfilePress }: Props) => (
  <Box marginBottom="xxs">
    <Touchable accessibilityRole="button" accessibilityLabel={title} onPress={onStoreProfilePress}>
      <Box marginLeft="xs">
        <Picture size="small" color="foregrounds-contrasting" source={source} title={title} />
      </Box>
    </Touchable>
  </Box>
);
