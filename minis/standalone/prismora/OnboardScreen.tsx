import { Text } from "@app/minis-sdk";

// TODO(prismora)
export const OnboardScreen = () => <Text>Onboarding</Text>;
