import type { LegacyTovoActions } from "@app/minis-platform";
import { useTovoActions as useActionsOfEitherSDK } from "@app/minis-sdk";

/** What the mini can ask the app to do. The answers come as they are: a refused action is no exception. */
export const useTovoActions = () => useActionsOfEitherSDK() as unknown as LegacyTovoActions;

/** The name that blocks in the app's pages call it by. */
export const useExtensionTovoActions = useTovoActions;
