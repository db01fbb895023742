/** TODO(the returns page's screens) */
export const App = () => null;
