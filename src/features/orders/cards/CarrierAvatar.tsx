import {
  type SatisfactionElement,
  useUserSatisfactionElementReportingContext,
} from "@/features/orders/survey/satisfactionContext";
import { Avatar } from "@/shared/components/avatar/Avatar";
import type { AvatarSize } from "@/shared/components/avatar/avatarSizes";
import { Box } from "@/shared/components/box/Box";
import { createReducedImageFromUrl } from "@/shared/components/images/imageRecord";
import type { RadiusToken } from "@/shared/components/theme/theme";

interface Props {
  carrier: { id: string; name: string | null; imageUrl: string | null };
  /** More of the report on whether it could be shown, such as its place. */
  reportElementArgs?: Partial<SatisfactionElement>;
  size?: AvatarSize;
  borderRadius?: RadiusToken;
}

/** A carrier's round logo. The page around it learns whether it could be shown. */
export function CarrierAvatar({
  carrier,
  reportElementArgs,
  size = "l",
  borderRadius = "radius-max",
}: Props) {
  const { reportElement } = useUserSatisfactionElementReportingContext();
  const report = (elementValue: number) =>
    reportElement({
      id: `carrier_logo__carrier_id_${carrier.id}`,
      elementType: "carrier_logo",
      elementId: carrier.id,
      elementValue,
      ...reportElementArgs,
    });
  return (
    <Box testID="CarrierAvatar" borderRadius={borderRadius} overflow="hidden">
      <Avatar
        shape="circle"
        size={size}
        name={carrier.name}
        image={carrier.imageUrl ? createReducedImageFromUrl(carrier.imageUrl) : undefined}
        onLoadEnd={() => report(1)}
        onError={() => report(0)}
      />
    </Box>
  );
}
