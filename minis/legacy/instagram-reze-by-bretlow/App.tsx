import { Text } from "@app/minis-legacy-sdk";

// TODO(instagram-reze-by-bretlow)
export const App = () => <Text>instagram-reze-by-bretlow</Text>;
