import { Text } from "@app/minis-sdk";

// TODO(voxiban)
export const VoiceSettings = () => <Text>VoiceSettings</Text>;
