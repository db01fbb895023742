import { Text } from "@app/minis-sdk";

// TODO(prismora)
export const ResultsScreen = () => <Text>Results</Text>;
