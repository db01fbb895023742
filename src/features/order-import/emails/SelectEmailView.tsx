/*
 * Draws the choice of a mailbox: a heading with a short text, then a row for each entry. A press
 * hands the whole `Mailbox` to the caller, which decides where to go, and nothing is kept here.
 * With no accounts the heading stands alone.
 */
import { t } from "@/core/i18n/translator";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { createReducedImageFromUrl } from "@/shared/components/images/imageRecord";
import { VStack } from "@/shared/components/layout/Stack";
import { ListRow } from "@/shared/components/lists/ListRow";
import { Text } from "@/shared/components/text/Text";
import type { Mailbox } from "./mailboxes";

interface Props {
  accounts: readonly Mailbox[];
  onSelect: (mailbox: Mailbox) => void;
}

/**
 * The address is the key of a row, so `accounts` should hold each address once.
 */
export const SelectEmailView = ({ accounts, onSelect }: Props) => (
  <VStack gap="space-16">
    <VStack gap="space-8">
      <Text variant="sectionTitle" accessibilityRole="header">
        {t("Deliveries.FeedbackLoop.SelectEmailTitle")}
      </Text>
      <Text variant="bodySmall" color="text-secondary">
        {t("Deliveries.FeedbackLoop.SelectEmailText")}
      </Text>
    </VStack>
    <Box>
      {accounts.map((mailbox) => (
        <ListRow
          key={mailbox.email}
          hideGutters
          text={mailbox.email}
          textVariant="bodyTitleSmall"
          accessibilityLabel={mailbox.email}
          leftElement={<MailboxPicture mailbox={mailbox} />}
          rightElement={<Icon name="right-chevron" color="text-tertiary" />}
          onPress={() => onSelect(mailbox)}
        />
      ))}
    </Box>
  </VStack>
);

/**
 * Null, undefined and an empty `profileImageUrl` all lead to the provider's logo. The outer box is
 * 32 wide either way, which keeps the addresses of the rows in line, though the logo's bordered
 * box is only 26.
 */
const MailboxPicture = ({ mailbox: { email, profileImageUrl, isGmail } }: { mailbox: Mailbox }) => (
  <Box width={32} height={32} alignItems="center" justifyContent="center">
    {profileImageUrl ? (
      <Avatar
        size="s"
        borderRadius="radius-12"
        image={createReducedImageFromUrl(profileImageUrl)}
        name={email}
      />
    ) : (
      <Box
        width={26}
        height={26}
        alignItems="center"
        justifyContent="center"
        borderRadius="radius-12"
        borderWidth={1}
        borderColor="border"
      >
        <Icon name={isGmail ? "google-logo" : "outlook-logo"} sizeInPixels={17} />
      </Box>
    )}
  </Box>
);
