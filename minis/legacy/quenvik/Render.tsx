/** TODO(the choice of a bundle's parts) */
export const Render = () => null;
