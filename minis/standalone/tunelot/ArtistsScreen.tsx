import { Text } from "@app/minis-sdk";

// TODO(tunelot)
export const ArtistsScreen = () => <Text>Artists</Text>;
