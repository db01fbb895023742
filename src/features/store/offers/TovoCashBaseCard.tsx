import { StyleSheet } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { Icon } from "@/shared/components/icons/Icon";
import { BaseCard, type BaseCardProps } from "./BaseCard";
import { BFCM_COLORS } from "./bfcmColors";

interface Props extends Pick<BaseCardProps, "title" | "subtitle" | "titleVariant" | "RightComponent"> {
  /** The store takes part in the current shopping event. */
  isFeatured?: boolean;
}

/** What the app itself gives to those who buy here. */
export const TovoCashBaseCard = ({
  isFeatured = false,
  RightComponent = <Icon name="cashback" size="l" color="text-fixed-light" />,
  ...card
}: Props) => (
  <BaseCard
    {...card}
    RightComponent={RightComponent}
    BackgroundComponent={
      isFeatured ? (
        <LinearGradient colors={BFCM_COLORS.CARD_GRADIENT} style={StyleSheet.absoluteFill} />
      ) : (
        <Box backgroundColor="bg-fill-brand" style={StyleSheet.absoluteFill} />
      )
    }
  />
);
