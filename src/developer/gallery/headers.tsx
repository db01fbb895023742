import { type ReactNode, useState } from "react";
import Animated from "react-native-reanimated";
import { CheckoutHeader } from "@/features/checkout/onboarding/CheckoutHeader";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { GlassBox } from "@/shared/components/glass/GlassBox";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { TOVO_CASH_COLORS } from "@/shared/components/gradient/tovoCashColors";
import { BackButton } from "@/shared/components/header/BackButton";
import { Header } from "@/shared/components/header/Header";
import { NavigationHeader } from "@/shared/components/header/NavigationHeader";
import type { TabDisplay } from "@/shared/components/header/Tab";
import { TabBar } from "@/shared/components/header/TabBar";
import { useScrollInHeader } from "@/shared/components/header/useScrollInHeader";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { ScaleFade } from "@/shared/components/motion/ScaleFade";
import { TouchableWithScale } from "@/shared/components/motion/TouchableWithScale";
import { Text } from "@/shared/components/text/Text";

const nothing = () => undefined;
const close = { icon: "cross", accessibilityLabel: "Close", onPress: nothing } as const;
const back = { icon: "arrow-left", accessibilityLabel: "Back", onPress: nothing } as const;
const share = { icon: "native-share", accessibilityLabel: "Share", onPress: nothing } as const;

/** Headers, tabs, and what floats over the content. */
const HeadersGallery = () => (
  <VStack backgroundColor="bg" paddingVertical="section-gap" gap="section-gap">
    <Header title="Return policy" modal backgroundColor="bg-fill" left={[close]} />
    <Header
      title="A title that is far too long for a header"
      backgroundColor="bg-fill"
      left={[close]}
      right={[share]}
    />
    <CheckoutHeader modal step="ShippingAddress" title="Shipping address" leftButton={back} />
    <CheckoutHeader
      modal
      step="ReviewAndPay"
      title="Review and pay"
      subTitle="Boots & Co"
      leftButton={close}
    />
    <OverPicture>
      <Header modal right={[share, close]} />
    </OverPicture>
    <NavigationHeader
      titleComponent={<Text variant="navigationTitle">Orders</Text>}
      titleAlignment="center"
      rightElements={<Icon name="search" size="xl" />}
    />
    <NavigationHeader
      titleComponent={<Text variant="sectionTitle">At the start</Text>}
      rightElements={<Icon name="overflow" size="xl" />}
    />
    <Collapsible />
    <Collapsible hideCollapsibleTitle />
    <Tabs display="chip" />
    <Tabs display="flat" />
    <OverPicture>
      <HStack gap="space-16" padding="space-24">
        <BackButton onPress={nothing} />
        <BackButton onPress={nothing} floating />
        <BackButton onPress={nothing} floating round showBorder />
        <BackButton onPress={nothing} floating transparent tintColor="text-fixed-light" />
      </HStack>
    </OverPicture>
    <OverPicture>
      <HStack padding="space-24">
        <TouchableWithScale onPress={nothing}>
          <Box padding="space-16">
            <GlassBox borderRadius={28} />
            <Text>Press the glass</Text>
          </Box>
        </TouchableWithScale>
      </HStack>
    </OverPicture>
    <Vanishing />
  </VStack>
);

const OverPicture = ({ children }: { children: ReactNode }) => (
  <LinearGradient {...TOVO_CASH_COLORS.avatarBorderGradient} style={{ minHeight: 100 }}>
    {children}
  </LinearGradient>
);

function Collapsible(props: { hideCollapsibleTitle?: boolean }) {
  const { contentOffset, animatedOnScroll } = useScrollInHeader();
  return (
    <Box height={260} overflow="hidden" borderWidth={1} borderColor="border">
      <Animated.ScrollView
        onScroll={animatedOnScroll}
        scrollEventThrottle={16}
        nestedScrollEnabled
        contentContainerStyle={{ paddingTop: props.hideCollapsibleTitle ? 64 : 128, paddingHorizontal: 20 }}
      >
        {props.hideCollapsibleTitle && <Text variant="headerBold">Store policies</Text>}
        <Text>{"We ship within two days, and you can send everything back for a month. ".repeat(12)}</Text>
      </Animated.ScrollView>
      <Header type="collapsible" title="Store policies" offset={contentOffset} left={[close]} {...props} />
    </Box>
  );
}

const tabs = ["All", "Fashion", "Beauty", "Home and garden", "Sports", "Toys"].map((title) => ({
  id: title,
  title,
}));

function Tabs({ display }: { display: TabDisplay }) {
  const [selected, setSelected] = useState("Fashion");
  return (
    <TabBar
      tabs={tabs}
      selectedTabId={selected}
      onTabSelected={({ id }) => setSelected(id)}
      display={display}
    />
  );
}

function Vanishing() {
  const [showing, setShowing] = useState(true);
  return (
    <HStack paddingHorizontal="screen-margin" alignItems="center">
      <ScaleFade showing={showing}>
        <Icon name="navigation-cart-filled" size="xxl" />
      </ScaleFade>
      <Button text={showing ? "Hide the cart" : "Show the cart"} onPress={() => setShowing(!showing)} />
    </HStack>
  );
}

export default HeadersGallery;
