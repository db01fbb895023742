import { Text } from "@app/minis-sdk";

// TODO(glimmet)
export const HistoryScreen = () => <Text>History</Text>;
