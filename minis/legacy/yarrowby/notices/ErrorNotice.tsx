/*
 * Fills the screen with an error of the store or the channel, and picks its text by the error's
 * code. In debug mode the whole error is printed below as JSON.
 */
import { Box, Text } from "@app/minis-legacy-sdk";
import { StyleSheet } from "react-native";
import { DEBUG } from "../state/constants";
import { type ChannelError, ChannelErrorCode, type CommerceError } from "../state/errors";

/**
 * Only codes with a text of their own stand here. Any other falls back to the advice to close the
 * page and retry.
 */
const messages: { readonly [code: string]: string } = {
  [ChannelErrorCode.CHANNEL_NOT_FOUND]: "The Yarrowby channel wasn't found for this reze.",
  [ChannelErrorCode.OUTDATED_VERSION]:
    "The Tovo app version is outdated. Please update the Tovo app & try again.",
};

/** In place of a show that can't be had. */
export const ErrorNotice = ({ error }: { error: CommerceError | ChannelError }) => (
  <Box
    alignItems="center"
    justifyContent="center"
    gap="xs"
    padding="gutter"
    backgroundColor="backgrounds-regular"
    style={StyleSheet.absoluteFill}
  >
    <Text variant="sectionTitle" textAlign="center">
      Something went wrong
    </Text>
    <Text textAlign="center">{messages[error.code] ?? "Try closing the page & retrying."}</Text>
    {DEBUG && <Text variant="caption">{`Error: ${JSON.stringify(error)}`}</Text>}
  </Box>
);
