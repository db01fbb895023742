/** TODO(the returns button) */
export const Render = () => null;
