import { t } from "@/core/i18n/translator";
import { Icon } from "@/shared/components/icons/Icon";
import { Divider } from "@/shared/components/layout/Divider";
import { ListRow } from "@/shared/components/lists/ListRow";

export const InStorePurchasesRow = ({ onInStorePurchasePress }: { onInStorePurchasePress: () => void }) => (
  <>
    <ListRow
      hideGutters
      minHeight={58}
      iconName="reze"
      text={t("ProgressiveOnboarding.AutoImportOrdersProfile.InStorePurchase.Title")}
      rightElement={<Icon name="right-chevron" size="xl" />}
      onPress={onInStorePurchasePress}
    />
    <Divider variant="list_divider" />
  </>
);
