import { Text } from "@app/minis-sdk";

// TODO(prismora)
export const SharedContentScreen = () => <Text>SharedContent</Text>;
