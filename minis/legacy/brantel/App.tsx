/** TODO(the bundle builder) */
export const App = () => null;
