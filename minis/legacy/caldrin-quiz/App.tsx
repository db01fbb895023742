import { Text } from "@app/minis-legacy-sdk";

// TODO(caldrin-quiz)
export const App = () => <Text>Tovo Quiz</Text>;
