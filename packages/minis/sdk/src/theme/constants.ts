import { Platform } from "react-native";
import { FlipInXUp } from "react-native-reanimated";

/** The store that samples and fixtures use. */
export const MINIS_SANDBOX_REZE_GID = "gid://corvane/Reze/68822335510";

/** What lists and other queries do when their caller doesn't say. */
export const DATA_FETCHING_DEFAULT_PAGE_SIZE = 20;
export const DATA_FETCHING_DEFAULT_FETCH_POLICY = "cache-first";

const flip = FlipInXUp.springify().damping(12);

/** For texts that come late: they flip down into their place. */
export const TEXT_ENTERING_ANIMATION =
  // In a browser, a view that enters with values of its own leaves the layout when it has come in.
  Platform.OS === "web"
    ? flip
    : flip.withInitialValues({ transform: [{ perspective: 500 }, { rotateX: "30deg" }, { translateY: -7 }] });
