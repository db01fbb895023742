import { useSafeAreaInsets } from "react-native-safe-area-context";
import { usePersistedState } from "@/core/storage/usePersistedState";
import { HeaderButton, type HeaderButtonProps } from "@/navigation/chrome/HeaderButton";
import { Box } from "@/shared/components/box/Box";
import { BackButton } from "@/shared/components/header/BackButton";
import { CenteredHeaderContents } from "@/shared/components/header/HeaderContents";
import { HeaderSide } from "@/shared/components/header/HeaderSide";
import { modalHeaderStatusBarHeight } from "@/shared/components/layout/metrics";
import { Text } from "@/shared/components/text/Text";
import { CheckoutProgressIndicator } from "./CheckoutProgressIndicator";
import { type CheckoutStep, getCheckoutOnboardingSteps } from "./checkoutSteps";
import { useTitleTransition } from "./useTitleTransition";

interface Props {
  leftButton?: HeaderButtonProps;
  /** The checkout is presented as a modal. */
  modal?: boolean;
  step: CheckoutStep;
  title?: string;
  subTitle?: string;
}

/** The header of the checkout's steps: where the user is, how far, and the way back. */
export function CheckoutHeader({ leftButton, modal = false, step, title = "", subTitle = "" }: Props) {
  const { top, left, right } = useSafeAreaInsets();
  const [version] = usePersistedState<string>("customCheckoutVersion");
  const { displayText, titleStyle } = useTitleTransition(title, subTitle);
  const paddingTop = modal ? modalHeaderStatusBarHeight : top;

  return (
    <Box style={{ paddingTop, paddingLeft: left, paddingRight: right }}>
      <CenteredHeaderContents
        titleAnimatedStyles={titleStyle}
        title={
          <>
            {!!displayText.title && (
              <TitleLine variant="subtitle">
                {version ? `[Checkout ${version}] ${displayText.title}` : displayText.title}
              </TitleLine>
            )}
            {!!displayText.subTitle && <TitleLine variant="caption">{displayText.subTitle}</TitleLine>}
          </>
        }
        left={leftButton && <LeftButton {...leftButton} />}
      />
      {getCheckoutOnboardingSteps().includes(step) && <CheckoutProgressIndicator step={step} />}
    </Box>
  );
}

const TitleLine = ({ variant, children }: { variant: "subtitle" | "caption"; children: string }) => (
  <Text
    variant={variant}
    textAlign="center"
    numberOfLines={1}
    maxFontSizeMultiplier={1}
    accessibilityRole="header"
  >
    {children}
  </Text>
);

const LeftButton = (button: HeaderButtonProps) => (
  <HeaderSide paddingLeft="space-12">
    {button.icon === "arrow-left" ? (
      <BackButton floating={false} accessibilityLabel={button.accessibilityLabel} onPress={button.onPress} />
    ) : (
      <HeaderButton testID="header-close" color="text" {...button} />
    )}
  </HeaderSide>
);
