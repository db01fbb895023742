import { Text } from "@app/minis-sdk";

// TODO(voxiban)
export const GeneratingScreen = () => <Text>Generating</Text>;
