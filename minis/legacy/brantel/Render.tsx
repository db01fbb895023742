/** TODO(the bundle offers) */
export const Render = () => null;
