import { Text } from "@app/minis-sdk";

// TODO(glimmet)
export const SharedContentScreen = () => <Text>SharedContent</Text>;
