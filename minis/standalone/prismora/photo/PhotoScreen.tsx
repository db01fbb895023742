import { Text } from "@app/minis-sdk";

// TODO(prismora)
export const PhotoScreen = () => <Text>Photo</Text>;
