import { Text } from "@app/minis-legacy-sdk";

// TODO(collavo)
export const HomeScreen = () => <Text>Feed</Text>;
