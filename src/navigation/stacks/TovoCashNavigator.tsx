import { SharedStack } from "./SharedStack";

/** The cash rewards over the tabs, with the library's own headers. */
export const TovoCashNavigator = () => <SharedStack initialRouteName="Shops.Boosted" />;
