import { dismissAllModals, showModal } from "./modalStack";

/**
 * Gives the function that shows something over the current screen; sheets and alerts have their own. It renders
 * once, above the screen's own contexts: pass what it needs by closure, and what changes as a signal.
 */
export const useModal = () => showModal;

export const useDismissAllModals = () => dismissAllModals;
