import { allMinis, answerMini } from "../../minis/places.mts";
import { miniCard } from "./parts.mts";

/** Of those that open by themselves. */
export const miniCards = () =>
  allMinis()
    .filter(({ isListed }) => isListed)
    .map((mini) => miniCard(answerMini(mini)));
