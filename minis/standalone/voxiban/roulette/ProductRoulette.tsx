import { Text } from "@app/minis-sdk";

// TODO(voxiban)
export const ProductRoulette = () => <Text>ProductRoulette</Text>;
