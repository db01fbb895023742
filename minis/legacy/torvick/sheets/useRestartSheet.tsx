import { Box, useSheet } from "@app/minis-legacy-sdk";
import { AVATAR_ICON, HOME_ICON, SELFIE_ICON } from "../icons";
import { useAppNavigation } from "../useAppNavigation";
import { useGetProductImages } from "../useProduct";
import { LargeButton } from "./LargeButton";
import { SheetTitle } from "./SheetTitle";
import { useSelfieSheet } from "./useSelfieSheet";

const Header = () => <SheetTitle text="Start over" />;

export function useRestartSheet() {
  const navigation = useAppNavigation();
  const showSheet = useSheet();
  const openSelfieSheet = useSelfieSheet();
  const hasChoice = useGetProductImages().length > 1;

  return () =>
    showSheet(
      (dismissModal) => {
        const closeAnd = (goOn: () => void) => () => {
          dismissModal();
          goOn();
        };
        return (
          <Box gap="xs" paddingHorizontal="gutter">
            {hasChoice && (
              <LargeButton
                text="Use a different image"
                leftIcon={HOME_ICON}
                onPress={closeAnd(() => navigation.popTo("Home"))}
              />
            )}
            <LargeButton text="Use a selfie" leftIcon={SELFIE_ICON} onPress={closeAnd(openSelfieSheet)} />
            <LargeButton
              text="Use an avatar"
              leftIcon={AVATAR_ICON}
              onPress={closeAnd(() => navigation.popTo("Avatar"))}
            />
          </Box>
        );
      },
      { HeaderComponent: Header },
    );
}
