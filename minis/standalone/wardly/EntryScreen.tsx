import { Text } from "@app/minis-sdk";

// TODO(wardly)
export const EntryScreen = () => <Text>Entry</Text>;
