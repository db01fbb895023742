/** TODO(the bundle's products) */
export const Render = () => null;
