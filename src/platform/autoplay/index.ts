/** Whether a film can be heard that starts by itself. */
export const mayPlaySound = () => true;
