/*
 * A form for a name and a relation that adds a person or, given an existing profile, changes that
 * one. Both fields are local state filled once from the profile, and whether they can be saved is
 * worked out anew in each render. Saving closes the sheet on success; on failure it stays open
 * with what was typed, so the user can try again.
 */
import { BuyerProfileRelation } from "@app/schema";
import { useState } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { Button } from "@/shared/components/buttons/Button";
import { Chip } from "@/shared/components/forms/Chip";
import { TextField } from "@/shared/components/forms/TextField";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import type { DismissModal } from "@/shared/components/modal/types";
import { Text } from "@/shared/components/text/Text";
import { useToast } from "@/shared/components/toast/useToast";
import { MAX_DISPLAY_NAME_LENGTH } from "@/shop/account/profileFault";
import { useCreateBuyerProfile, useUpdateBuyerProfile } from "./buyerProfileChanges";
import { relationName } from "./relations";
import type { BuyerProfile } from "./useBuyerPreferences";

interface Props {
  dismissModal: DismissModal;
  /** To change; without one a person is added. */
  existingProfile?: BuyerProfile;
}

/**
 * Decides the order of the chips. SELF isn't among them, so nobody can be made the user's own
 * profile here.
 */
const relations = [
  BuyerProfileRelation.CHILD,
  BuyerProfileRelation.PARTNER,
  BuyerProfileRelation.PARENT,
  BuyerProfileRelation.FRIEND,
  BuyerProfileRelation.OTHER,
];

/** Who someone is whom the user shops for. */
export function ProfileCreationSheet({ dismissModal, existingProfile }: Props) {
  const [typed, setTyped] = useState(existingProfile?.name ?? "");
  // Undefined for a new person: no chip is chosen at first, and saving waits until one is.
  const [relation, setRelation] = useState(existingProfile?.relation);
  const [isSaving, setSaving] = useState(false);
  const createBuyerProfile = useCreateBuyerProfile();
  const updateBuyerProfile = useUpdateBuyerProfile();
  const { showErrorWithNetworkCheck } = useToast();
  // The field keeps the spaces as typed, so that a space between two names can be entered; only
  // the trimmed name is compared and sent.
  const name = typed.trim();
  // "Ann " typed over a stored "Ann" is no change. Without a profile the first comparison is of a
  // string with undefined and so is true, which also means the relation of a missing profile is
  // never read.
  const isChanged = name !== existingProfile?.name || relation !== existingProfile.relation;
  // A name of nothing but spaces is trimmed to an empty one and can't be saved.
  const canSave = !!name && !!relation && isChanged;

  async function save() {
    // Guards the function itself as well as the button, so a press during a save doesn't create a
    // second person.
    if (!canSave || isSaving) return;
    setSaving(true);
    try {
      // The id decides which profile changes. Name and relation are both sent, even if only one of
      // them is new.
      if (existingProfile) await updateBuyerProfile({ id: existingProfile.id, name, relation });
      else await createBuyerProfile({ name, relation });
      // Comes after the await, so a rejected save skips it and goes to the catch.
      dismissModal();
    } catch (error) {
      bugsnag.warn(error);
      showErrorWithNetworkCheck();
    }
    // Runs after success and failure alike, since the catch doesn't throw again. Without it a
    // failed save would leave the button loading and the guard above would refuse each further
    // try.
    setSaving(false);
  }

  return (
    <VStack paddingHorizontal="screen-margin" gap="space-24">
      <TextField
        label={t("AccountV2.BuyerProfilePersonalization.ProfileEdit.Name")}
        value={typed}
        onChangeText={setTyped}
        maxLength={MAX_DISPLAY_NAME_LENGTH}
        autoFocus={!existingProfile}
        autoCapitalize="words"
        autoComplete="off"
        returnKeyType="done"
      />
      <VStack gap="space-12">
        <Text variant="captionBold" color="text-tertiary">
          {t("AccountV2.BuyerProfilePersonalization.Relation")}
        </Text>
        <HStack flexWrap="wrap" gap="space-8" accessibilityRole="radiogroup">
          {relations.map((one) => (
            <Chip
              key={one}
              circular
              selectable
              selected={one === relation}
              accessibilityRole="radio"
              accessibilityLabel={relationName(one)}
              onPress={() => setRelation(one)}
            >
              {relationName(one)}
            </Chip>
          ))}
        </HStack>
      </VStack>
      <Button
        size="l"
        text={t("AccountV2.BuyerProfilePersonalization.ProfileEdit.Save")}
        disabled={!canSave}
        loading={isSaving}
        onPress={save}
      />
    </VStack>
  );
}
