import { Text } from "@app/minis-sdk";

// TODO(voxiban)
export const HomeScreen = () => <Text>Home</Text>;
