/** TODO(Dovetal's portal) */
export const App = () => null;
