import { Text } from "@app/minis-sdk";

// TODO(wardly)
export const ProcessingImageScreen = () => <Text>Calendar.ProcessingImage</Text>;
