/** TODO(Dovetal's returns button) */
export const Render = () => null;
