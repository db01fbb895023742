import { Text } from "@app/minis-legacy-sdk";

// TODO(kettrowe)
export const App = () => <Text>FAQs</Text>;
