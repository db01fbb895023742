/** Browsers don't tell. */
export const followScreenReader = (_tell: (isOn: boolean) => void) => () => undefined;
