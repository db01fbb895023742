import { Box, Button } from "@app/minis-sdk";
import type { ReactNode } from "react";
import { useMinisParams } from "../../hooks/MinisParamsProvider";
import { ExtensionProviders } from "../ExtensionProviders";
import { isInStorePage, SectionTitle } from "./SectionTitle";

interface Props {
  title: string;
  onViewAll: () => void;
  children: ReactNode;
}

/** Pictures or films of a mini in a page of the app, between their title and the way to all of them. */
export function Collection({ title, onViewAll, children }: Props) {
  const location = useMinisParams().extensionContext?.extensionTarget;
  return (
    <ExtensionProviders>
      <SectionTitle title={title} location={location} />
      <Box marginBottom={isInStorePage(location) ? "xs-s" : "s"}>{children}</Box>
      <Button variant="tertiary" text="View all" onPress={onViewAll} />
    </ExtensionProviders>
  );
}
