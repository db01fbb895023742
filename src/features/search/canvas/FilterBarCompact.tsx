import { t } from "@/core/i18n/translator";
import { Icon } from "@/shared/components/icons/Icon";
import { Touchable } from "@/shared/components/touchable/Touchable";

export const FilterBarCompact = ({ onSearchPress }: { onSearchPress: () => void }) => (
  <Touchable
    borderless
    accessibilityLabel={t("ProductCanvas.Search.Open")}
    onPress={() => onSearchPress()}
    style={{ flex: 1, alignItems: "center", justifyContent: "center" }}
  >
    <Icon name="search" size="xxl" />
  </Touchable>
);
