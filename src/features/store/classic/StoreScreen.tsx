import { StoreScreenFrame } from "@/features/store/page/StoreScreenFrame";
import { StoreScreenHeaderAndBackground } from "./StoreScreenHeaderAndBackground";
import { StoreScreenList } from "./StoreScreenList";
import { StoreScreenNavigationBar } from "./StoreScreenNavigationBar";
import { StoreScreenPlaceholder } from "./StoreScreenPlaceholder";

/** A store under its picture, with its categories in tabs. */
export const StoreScreen = () => (
  <StoreScreenFrame navigationBar={<StoreScreenNavigationBar />} placeholder={<StoreScreenPlaceholder />}>
    <StoreScreenHeaderAndBackground />
    <StoreScreenList />
  </StoreScreenFrame>
);
