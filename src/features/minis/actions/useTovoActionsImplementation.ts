import type { LegacyTovoActions } from "@app/minis-platform";
import { useTovoActionsImplementationV2 } from "./useTovoActionsImplementationV2";

/** What minis of the legacy SDK can ask the app to do. */
// TODO(minis): the actions of blocks, and those that answer otherwise.
export const useTovoActionsImplementation = () =>
  useTovoActionsImplementationV2() as unknown as LegacyTovoActions;
