import { FullScreenPlaceholder } from "@/shared/components/placeholder/FullScreenPlaceholder";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";

/** While a step's data is loading. */
export const LoadingView = () => (
  <FullScreenPlaceholder>
    <FullscreenSpinner />
  </FullScreenPlaceholder>
);
