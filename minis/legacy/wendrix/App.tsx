import { Text } from "@app/minis-legacy-sdk";

// TODO(wendrix)
export const App = () => <Text>wendrix</Text>;
