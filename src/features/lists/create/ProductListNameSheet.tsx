import { ProductListPrivacyStatusEnum } from "@app/schema";
import { useState } from "react";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { SettingsToggleItem } from "@/shared/components/forms/SettingsToggleItem";
import { TextField } from "@/shared/components/forms/TextField";
import { VStack } from "@/shared/components/layout/Stack";

export interface NamedList {
  name: string;
  privacyStatus: ProductListPrivacyStatusEnum;
}

interface Props {
  initial: NamedList;
  isEditing?: boolean;
  /** Answers whether the server has it. */
  onSave: (list: NamedList) => Promise<boolean>;
}

const NAME_LENGTH = 50;

/** What a list is called, and who may see it. */
export function ProductListNameSheet({ initial, isEditing = false, onSave }: Props) {
  const [name, setName] = useState(initial.name);
  const [isPublic, setPublic] = useState(initial.privacyStatus === ProductListPrivacyStatusEnum.PUBLIC);
  const [isSaving, setSaving] = useState(false);
  const save = async () => {
    if (isSaving) return;
    setSaving(true);
    const { PUBLIC, PRIVATE } = ProductListPrivacyStatusEnum;
    // After a failure the user can try again with what they have typed.
    if (!(await onSave({ name: name.trim(), privacyStatus: isPublic ? PUBLIC : PRIVATE }))) setSaving(false);
  };
  return (
    <VStack gap="space-16" paddingHorizontal="screen-margin">
      <TextField
        autoFocus
        label={t("ProductLists.NameSheet.Name")}
        value={name}
        onChangeText={setName}
        maxLength={NAME_LENGTH}
        returnKeyType="done"
        onSubmitEditing={() => name.trim() && void save()}
      />
      <SettingsToggleItem
        label={t("ProductLists.NameSheet.Public")}
        description={t("ProductLists.NameSheet.PublicDescription")}
        toggled={isPublic}
        onPress={setPublic}
      />
      <Box paddingTop="space-8">
        <Button
          size="l"
          text={t(isEditing ? "ProductLists.NameSheet.Save" : "ProductLists.NameSheet.Create")}
          disabled={!name.trim()}
          loading={isSaving}
          onPress={() => void save()}
        />
      </Box>
    </VStack>
  );
}
