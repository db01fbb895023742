import { Button } from "@/shared/components/buttons/Button";
import { Divider } from "@/shared/components/layout/Divider";
import { ContentMarginContainer } from "@/shared/components/small-views/ContentMarginContainer";
import { Text } from "@/shared/components/text/Text";

export interface SyncedUserData {
  syncedUserEmail?: string;
  syncedUserRecordId?: string;
  /** Of the iCloud account that the phone belongs to now. */
  currentUserRecordId?: string;
  onClearSyncedUserData: () => void;
}

/** What the owner's next phone would know of them. */
export const CustomSyncedUserDataItem = ({ item }: { item: SyncedUserData }) => (
  <>
    <ContentMarginContainer gap="space-12" paddingVertical="space-16">
      <Fact name="User's email on iCloud Keychain" value={item.syncedUserEmail} />
      <Fact name="User's record id on iCloud Keychain" value={item.syncedUserRecordId} />
      <Fact name="User's current record id on iCloud" value={item.currentUserRecordId} />
      <Button
        variant="outlined"
        text="Clear data from iCloud Keychain"
        accessibilityLabel="Clear email from iCloud Keychain"
        onPress={item.onClearSyncedUserData}
      />
    </ContentMarginContainer>
    <Divider variant="list_divider" />
  </>
);

const Fact = ({ name, value }: { name: string; value: string | undefined }) => (
  <Text variant="bodyLarge">
    {`${name} is `}
    {value ? <Text variant="bodyLargeBold">{value}</Text> : "not defined."}
  </Text>
);
