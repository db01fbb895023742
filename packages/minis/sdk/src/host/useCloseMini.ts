import { useTovoActions } from "./TovoActionsProvider";
import { useHandleAction } from "./useHandleAction";

const closed = { type: "mini_closed" };

export const useCloseMini = () => ({ closeMini: useHandleAction(useTovoActions().closeMini, closed) });
