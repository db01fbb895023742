import { Text } from "@app/minis-legacy-sdk";

// TODO(collavo)
export const ProfileScreen = () => <Text>Profile</Text>;
