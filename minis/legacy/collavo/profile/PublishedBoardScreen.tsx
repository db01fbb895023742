import { Text } from "@app/minis-legacy-sdk";

// TODO(collavo)
export const PublishedBoardScreen = () => <Text>Published</Text>;
