import { Text } from "@app/minis-sdk";
import { type ExtensionTarget, isStoreExtensionTarget } from "../../targets";

interface Props {
  title: string;
  /** Where the block stands, by its target or by the page alone. */
  location?: ExtensionTarget | "STORE_PAGE";
}

export const isInStorePage = (location: Props["location"]) =>
  location === "STORE_PAGE" || !!isStoreExtensionTarget(location);

/** The heading of a collection, as the page around it has them. */
export const SectionTitle = ({ title, location }: Props) => (
  <Text
    accessibilityRole="header"
    variant={isInStorePage(location) ? "subtitle" : "bodyTitleLarge"}
    marginBottom={isInStorePage(location) ? "xs-s" : "s"}
  >
    {title}
  </Text>
);
