import { expo as app } from "../../app.json";

/** `name` is the component that the phones start: see plugins/with-native-start.js. */
export const appManifest = {
  name: "Brisko",
  displayName: "Brisko",
  ios: {
    infoPlist: {
      /** The mail apps that the app can tell to be installed. */
      LSApplicationQueriesSchemes: app.ios.infoPlist.LSApplicationQueriesSchemes,
    },
  },
};
