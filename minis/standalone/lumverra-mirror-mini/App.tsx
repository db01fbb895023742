import { Text } from "@app/minis-sdk";

// TODO(lumverra-mirror-mini)
export const App = () => <Text>A gift for you</Text>;
