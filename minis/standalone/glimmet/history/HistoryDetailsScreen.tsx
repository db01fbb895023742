import { Text } from "@app/minis-sdk";

// TODO(glimmet)
export const HistoryDetailsScreen = () => <Text>History.Details</Text>;
