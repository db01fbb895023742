import type { ReactNode } from "react";
import { t } from "@/core/i18n/translator";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { EmptyState } from "@/shared/components/small-views/EmptyState";
import { PackagePicture } from "@/shop/orders/PackagePicture";

export interface EmptyOrdersProps {
  /** Connects a mailbox, from which orders come by themselves. */
  onAutoImport: () => void;
  /** Adds a package by its number. */
  onAddDelivery: () => void;
  onViewArchivedOrders: () => void;
  /** There is a mailbox connected already. */
  hasExternalOrderSource: boolean;
  /** What a guest does first, in place of connecting a mailbox. */
  children?: ReactNode;
}

/** Shows who has no orders yet how they get here. */
export function EmptyOrders({
  onAutoImport,
  onAddDelivery,
  onViewArchivedOrders,
  hasExternalOrderSource,
  children,
}: EmptyOrdersProps) {
  const source = hasExternalOrderSource ? "WithOrderSource" : "WithMailboxToConnect";
  const texts = children
    ? undefined
    : {
        title: t(`OrdersList.EmptyOrders.${source}.Title`),
        description: t(`OrdersList.EmptyOrders.${source}.Description`),
      };
  return (
    <EmptyState
      image={<PackagePicture size={96} borderRadius="radius-20" />}
      {...texts}
      customCtaElement={
        <VStack width="100%" paddingTop="space-16" gap="space-8">
          {children}
          {!children && !hasExternalOrderSource && (
            <Button size="l" text={t("OrdersList.EmptyOrders.ConnectMailbox")} onPress={onAutoImport} />
          )}
          <Button
            size="l"
            variant="outlined"
            text={t("OrdersList.EmptyOrders.AddPackage")}
            onPress={onAddDelivery}
          />
          <Button variant="text" text={t("OrdersHome.ArchivedOrdersCTA")} onPress={onViewArchivedOrders} />
        </VStack>
      }
    />
  );
}
