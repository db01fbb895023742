/*
 * Puts the store around the offer, whose parts read it through hooks.
 */
import { StatusBar } from "react-native";
import { Offer } from "./Offer";
import { StoreProvider } from "./store/StoreProvider";

export const OfferScreen = () => (
  <StoreProvider>
    <StatusBar barStyle="dark-content" />
    <Offer />
  </StoreProvider>
);
