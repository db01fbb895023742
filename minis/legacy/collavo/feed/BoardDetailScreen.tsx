import { Text } from "@app/minis-legacy-sdk";

// TODO(collavo)
export const BoardDetailScreen = () => <Text>Board</Text>;
