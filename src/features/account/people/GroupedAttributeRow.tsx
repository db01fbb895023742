/*
 * Renders attributes as pressable rows sorted by position, with a divider between neighbours. It
 * holds no state: a press hands the attribute to the caller, who decides what opens. The rows come
 * back as a plain array without a container, so spacing around them is up to the parent.
 */
import { sortBy } from "es-toolkit/array/sortBy";
import { Fragment } from "react";
import { t } from "@/core/i18n/translator";
import { Icon } from "@/shared/components/icons/Icon";
import { Divider } from "@/shared/components/layout/Divider";
import { HStack } from "@/shared/components/layout/Stack";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { AttributeValuesView, attributeLabel, spokenValuesOf } from "./AttributeValuesView";
import type { DisplayAttribute } from "./attributeGroups";

interface Props {
  attributes: readonly DisplayAttribute[];
  /**
   * Gets the whole attribute, not just its key, so the caller can open it without a search.
   */
  onEdit: (attribute: DisplayAttribute) => void;
}

/** The attributes of a group, each a row that opens it for a change. */
export function GroupedAttributeRow({ attributes, onEdit }: Props) {
  // The place is counted after sorting, so the row that comes first on screen is the one without a
  // divider: three attributes give two dividers.
  return sortBy([...attributes], ["position"]).map((attribute, place) => (
    <Fragment key={attribute.key}>
      {place > 0 && <Divider variant="list_divider" marginVertical="space-16" />}
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={`${t("AccountV2.BuyerProfilePersonalization.Edit")} ${attributeLabel(attribute.key)}`}
        accessibilityValue={spokenValuesOf(attribute)}
        testID={`edit-attribute-row-${attribute.key}`}
        onPress={() => onEdit(attribute)}
      >
        <HStack alignItems="center" justifyContent="space-between" gap="space-8">
          <AttributeValuesView attribute={attribute} />
          <Icon name="bold-right-chevron" size="m" />
        </HStack>
      </Touchable>
    </Fragment>
  ));
}
