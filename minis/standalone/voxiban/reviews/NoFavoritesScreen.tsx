/*
 * Tells the user that nothing is saved yet, without passing the notice any action.
 */
import { Notice } from "../Notice";

export const NoFavoritesScreen = () => (
  <Notice
    title="No Favorite Products Found"
    message="You don't have any favorite products yet. Save some products to your favorites to create some personalized podcasts about them!"
  />
);
