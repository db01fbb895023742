import { Box, Spinner, useCheckoutSuccessfully } from "@app/minis-legacy-sdk";
import { StyleSheet } from "react-native";
import { useCommerceContext } from "./commerce/CommerceProvider";
import { ProductModal } from "./commerce/ProductModal";
import { Film } from "./Film";
import { DismissableError } from "./notices/DismissableError";
import { ErrorNotice } from "./notices/ErrorNotice";
import { ShowControls } from "./ShowControls";
import { MENU_STATE, useUIContext } from "./state/UIProvider";
import { VotingModal } from "./voting/VotingModal";

/** The film, and over it what the viewer does in the show. */
export function HomeScreen() {
  const rezeDomain = useCommerceContext().commerceState.reze?.permanentDomain?.host;
  const { uiState, setUIState } = useUIContext();
  const { currentMenu, fatalError, dismissableError } = uiState;
  const closeMenu = () => setUIState({ currentMenu: MENU_STATE.closed });
  // The show thanks whoever has bought, in its chat below the products.
  useCheckoutSuccessfully(() => {
    if (currentMenu === MENU_STATE.commerce) closeMenu();
  });
  // Sheets lie above everything, also above the notice.
  const isOpen = (menu: typeof currentMenu) => !fatalError && currentMenu === menu;
  return (
    <Box flex={1} backgroundColor="foregrounds-contrasting-inverted">
      {rezeDomain ? (
        <>
          <Film rezeDomain={rezeDomain} />
          <ShowControls />
        </>
      ) : (
        <Box alignItems="center" justifyContent="center" style={StyleSheet.absoluteFill}>
          <Spinner dark />
        </Box>
      )}
      {fatalError ? (
        <ErrorNotice error={fatalError} />
      ) : (
        dismissableError && <DismissableError error={dismissableError} />
      )}
      <ProductModal isOpen={isOpen(MENU_STATE.commerce)} onDismiss={closeMenu} />
      <VotingModal isOpen={isOpen(MENU_STATE.voting)} onDismiss={closeMenu} />
    </Box>
  );
}
