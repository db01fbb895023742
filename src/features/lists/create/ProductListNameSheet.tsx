import type { ProductListPrivacyStatusEnum } from "@app/schema";
import { type ReactNode, useState } from "react";
import { ScrollView, useWindowDimensions } from "react-native";
import { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { t } from "@/core/i18n/translator";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Button } from "@/shared/components/buttons/Button";
import { GiantInput } from "./GiantInput";
import { PrivacyToggle } from "./PrivacyToggle";

export interface NamedList {
  name: string;
  privacyStatus: ProductListPrivacyStatusEnum;
}

interface Props {
  initial: NamedList;
  isEditing?: boolean;
  /** Answers whether the server has it. */
  onSave: (list: NamedList) => Promise<boolean>;
  /** From 0 to 1, as the form comes in. */
  progress: SharedValue<number>;
  /** Pictures over the form. */
  children?: ReactNode;
}

const NAME_LENGTH = 50;
/** Below it the keyboard leaves no room for pictures. */
const HEIGHT_WITH_PICTURES = 700;

/** What a list is called, and who may see it. */
export function ProductListNameSheet({ initial, isEditing = false, onSave, progress, children }: Props) {
  const [name, setName] = useState(initial.name);
  const [privacyStatus, setPrivacyStatus] = useState(initial.privacyStatus);
  const [isSaving, setSaving] = useState(false);
  const { height } = useWindowDimensions();
  const formStyle = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: 50 * (1 - progress.get()) }],
  }));
  const save = async () => {
    if (isSaving) return;
    setSaving(true);
    // After a failure the user can try again with what they have typed.
    if (!(await onSave({ name: name.trim(), privacyStatus }))) setSaving(false);
  };
  return (
    <ScrollView bounces={false} keyboardShouldPersistTaps="handled" style={{ flexGrow: 0 }}>
      {height >= HEIGHT_WITH_PICTURES && children}
      <ReanimatedBox gap="space-24" paddingHorizontal="screen-margin" style={formStyle}>
        <GiantInput
          autoFocus
          inputLabel={t("ProductLists.NameSheet.Name")}
          placeholder={t("ProductLists.NameSheet.Placeholder")}
          value={name}
          onChangeText={setName}
          maxLength={NAME_LENGTH}
          returnKeyType="done"
          onSubmitEditing={() => name.trim() && void save()}
        />
        <PrivacyToggle privacyStatus={privacyStatus} onChange={setPrivacyStatus} />
        <Button
          size="l"
          text={t(isEditing ? "ProductLists.NameSheet.Save" : "ProductLists.NameSheet.Create")}
          disabled={!name.trim()}
          loading={isSaving}
          onPress={() => void save()}
        />
      </ReanimatedBox>
    </ScrollView>
  );
}
