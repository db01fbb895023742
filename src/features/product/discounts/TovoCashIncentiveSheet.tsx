import { ScrollView } from "react-native";
import type { NormalizedIncentive } from "@/features/feed/types";
import { cardInfo } from "@/features/store/cash-offer/cashAnnouncements";
import { TovoCashBaseCard } from "@/features/store/offers/TovoCashBaseCard";
import { SheetCloseButton } from "@/shared/components/sheets/SheetCloseButton";
import { useTovoCashBack } from "@/shop/rewards/useTovoCashBack";

interface Props {
  incentive: NormalizedIncentive;
  onClose: () => void;
  isFeatured: boolean;
}

export function TovoCashIncentiveSheet({ incentive, onClose, isFeatured }: Props) {
  const { formattedRate } = useTovoCashBack({
    tovoCashInfo: { fetchPolicy: "cache-and-network", skip: false },
  });
  return (
    <ScrollView bounces={false} style={{ flexGrow: 0 }}>
      <TovoCashBaseCard
        {...cardInfo({ incentive, eligibleTovoCashBackRate: formattedRate })}
        titleVariant="sectionTitle"
        isFeatured={isFeatured}
        RightComponent={<SheetCloseButton variant="overlay" onClose={onClose} />}
      />
    </ScrollView>
  );
}
