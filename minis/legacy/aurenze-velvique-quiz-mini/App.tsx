import { Text } from "@app/minis-legacy-sdk";

// TODO(aurenze-velvique-quiz-mini)
export const App = () => <Text>Velvique Quiz</Text>;
