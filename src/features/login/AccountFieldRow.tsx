import { EXTERNAL_LINKS } from "@/core/endpoints";
import { t } from "@/core/i18n/translator";
import { Icon } from "@/shared/components/icons/Icon";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { ListRow, type ListRowProps } from "@/shared/components/lists/ListRow";
import { useSheet } from "@/shared/components/sheets/useSheet";
import type { AccountField } from "./useAccountFields";

export function AccountFieldRow({ name, value, empty, editType, form }: AccountField) {
  const showSheet = useSheet();
  const openInAppLink = useOpenInAppLink();

  const edit = () => {
    const title = empty ? "Modals.EditAccountField.TitleAdd" : "Modals.EditAccountField.TitleUpdate";
    showSheet(() => form, {
      header: { title: t(title, { field: name.toLowerCase() }) },
      avoidKeyboard: true,
    });
  };

  const ways: Record<AccountField["editType"], ListRowProps> = {
    app: { onPress: edit, rightElement: <Icon name="right-chevron" color="text-tertiary" /> },
    web: {
      onPress: () => openInAppLink(EXTERNAL_LINKS.HELP_CENTER),
      accessibilityRole: "link",
      rightElement: <Icon name="arrow-right-corner" color="text-tertiary" />,
    },
    disabled: {},
  };
  return <ListRow text={name} subtext={value} {...ways[editType]} />;
}
