import { t } from "@/core/i18n/translator";
import { Header } from "@/shared/components/header/Header";

interface Props {
  title?: string;
  onClose: () => void;
}

/** The header of a page that covers the app, with nothing but the way out. */
export const ClosableHeader = ({ title, onClose }: Props) => (
  <Header
    modal
    backgroundColor="bg-fill"
    title={title}
    right={[
      { icon: "cross", color: "text", accessibilityLabel: t("Header.CloseA11yLabel"), onPress: onClose },
    ]}
  />
);
