import type { RefObject } from "react";
import type { HostInstance } from "react-native";

/** Phones leave a drag to the modal where there is nothing to scroll. */
export const useDragOverStillContent = (_modal: RefObject<HostInstance | null>) => undefined;
