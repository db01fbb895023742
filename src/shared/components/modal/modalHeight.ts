import { Dimensions } from "react-native";
import { makeMutable } from "react-native-reanimated";

/** Points, or a share of the window such as "70%". */
export type ModalHeight = number | string;

/** The height that the top sheet's content asked for; 0 leaves the sheet to its content. */
export const modalHeight = makeMutable<ModalHeight>(0);

const setModalHeight = (height: ModalHeight) => modalHeight.set(height);

/** For content whose sheet was opened with `useContentHeightFromContext`. Set it back to 0 in `onDismiss`. */
export const useSetModalHeight = () => setModalHeight;

const windowHeight = Dimensions.get("window").height;

export function modalHeightInPixels(height: ModalHeight): number {
  "worklet";
  return typeof height === "number" ? height : (Number.parseInt(height, 10) * windowHeight) / 100;
}
