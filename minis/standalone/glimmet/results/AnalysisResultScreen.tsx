import { Text } from "@app/minis-sdk";

// TODO(glimmet)
export const AnalysisResultScreen = () => <Text>Analysis.Result</Text>;
