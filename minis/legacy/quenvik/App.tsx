/** TODO(Quenvik) */
export const App = () => null;
