/** TODO(the offer's screen) */
export const App = () => null;
