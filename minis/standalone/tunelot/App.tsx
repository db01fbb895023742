import { ArtistsProvider } from "./ArtistsProvider";
import { Navigation } from "./Navigation";

export const App = () => (
  <ArtistsProvider>
    <Navigation />
  </ArtistsProvider>
);
