/** TODO(Mallesk's returns button) */
export const Render = () => null;
