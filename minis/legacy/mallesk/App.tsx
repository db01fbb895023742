/** The partner's portal is in the browser: the order's page leads there. */
export const App = () => null;
