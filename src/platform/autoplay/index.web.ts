/** Browsers don't start a film with sound before the user's first touch. */
export const mayPlaySound = (): boolean => navigator.userActivation?.hasBeenActive ?? true;
