/** TODO(Velmora Pages) */
export const App = () => null;
