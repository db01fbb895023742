import type { ReactNode } from "react";
import type { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { KeyboardAvoidingView } from "@/shared/components/keyboard/KeyboardAvoidingView";
import { HEADER_HEIGHT_WITH_STATUSBAR } from "@/shared/components/layout/metrics";
import { Spacing } from "@/shared/components/theme/sizes";

interface Props {
  screenName: PageType;
  title?: string;
  /** Leaves the sign-up as a whole. Without it the header has the way back. */
  onClose?: () => void;
  children: ReactNode;
}

/** A page of the wallet with something to enter. */
export const WalletFormLayout = ({ screenName, title = "", onClose, children }: Props) => (
  <KeyboardAvoidingView offset={HEADER_HEIGHT_WITH_STATUSBAR}>
    <ScrollableLayout
      screenName={screenName}
      headerOptions={{
        title,
        leftButtonProps: onClose && [
          { icon: "cross", accessibilityLabel: t("Header.CloseA11yLabel"), onPress: onClose },
        ],
      }}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ flexGrow: 1, paddingTop: Spacing["space-16"], gap: Spacing["space-16"] }}
    >
      {children}
    </ScrollableLayout>
  </KeyboardAvoidingView>
);
