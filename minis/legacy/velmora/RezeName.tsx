/*
 * Shows the `reze` name as the store has it.
 */
import { Text } from "@app/minis-legacy-sdk";
import { useStore } from "./store/StoreProvider";

export const RezeName = () => <Text fontSize={16}>{useStore().reze.name}</Text>;
