import { Text } from "@app/minis-legacy-sdk";

// TODO(collavo)
export const PublishScreen = () => <Text>Publish</Text>;
