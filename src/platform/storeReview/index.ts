import * as StoreReview from "expo-store-review";
import { Platform } from "react-native";

/** Who asks the user for a review in the store: iPhones do it themselves, elsewhere it is up to the app. */
export const reviewAsker = (): "phone" | "app" | undefined => (Platform.OS === "ios" ? "phone" : "app");

/** The phone decides whether the user sees its question, and tells nobody. */
export async function requestInAppStoreReview() {
  if (Platform.OS !== "ios") return;
  // Nobody is owed a question that couldn't be asked.
  await StoreReview.requestReview().catch(() => undefined);
}
