/*
 * Shows buttons and small views on labelled shelves, driven mostly by the variant names found in
 * the theme. Static samples are drawn directly, while those that react to a press live in small
 * components of their own, so a press renders that sample again and not the whole gallery. Loading
 * states run through useBriefly, which switches a flag on and lets a timer switch it off. Ground
 * and Shelf are plain wrappers for background and caption.
 */
import { type ReactNode, useState } from "react";
import { Box } from "@/shared/components/box/Box";
import { Button, type ButtonProps } from "@/shared/components/buttons/Button";
import { CallToActionButton } from "@/shared/components/buttons/CallToActionButton";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { SPINNER_SIZES, TovoSpinner } from "@/shared/components/buttons/Spinner";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { AnimatedTick } from "@/shared/components/small-views/AnimatedTick";
import { Card } from "@/shared/components/small-views/Card";
import { ConfettiView } from "@/shared/components/small-views/ConfettiView";
import { ContentMarginContainer } from "@/shared/components/small-views/ContentMarginContainer";
import { LargeTitle } from "@/shared/components/small-views/LargeTitle";
import { ProgressBar } from "@/shared/components/small-views/ProgressBar";
import { TextButton, type TextButtonProps } from "@/shared/components/small-views/TextButton";
import { Text } from "@/shared/components/text/Text";
import { type ButtonVariant, useTheme } from "@/shared/components/theme/theme";

/**
 * The name is both the React key and the visible text. It is taken out before the remaining props
 * are spread onto TextButton, so names have to be unique in this list.
 */
const textButtons: (TextButtonProps & { name: string })[] = [
  { name: "Save for later", leftIcon: "favorites" },
  { name: "See all", icon: "right-chevron", color: "text" },
  { name: "Disabled", disabled: true },
];

/** Buttons, spinners, placeholders and the other small views in every variant and state. */
export default function ButtonsGallery() {
  // buttonSmall sits among the theme's button variants but is taken out here, so that it is not
  // drawn as a variant of its own. The entries left over supply the names for the shelves.
  const { buttonSmall, ...variants } = useTheme().buttonVariants;
  // Object.keys is typed as returning plain strings, so the cast restores the variant type. The
  // order of the theme's keys becomes the order on the shelves.
  const names = Object.keys(variants) as ButtonVariant[];
  // The shelf for loading takes the first five names, so the order of keys in the theme decides
  // which variants appear there. The shelves for variants and icon buttons wrap their samples in
  // Ground, which puts a dark fill behind names that start with "cash" and leaves the others
  // without a background. The size shelves pass literal lists marked as const, which keeps entries
  // such as "s" typed as sizes and not as strings.
  return (
    <VStack backgroundColor="bg" paddingVertical="section-gap" gap="section-gap">
      <LargeTitle title="Buttons" paddingBottom="space-0" />
      <Shelf name="variants">
        {names.map((variant) => (
          <Ground key={variant} variant={variant}>
            <Button variant={variant} text={variant} />
          </Ground>
        ))}
      </Shelf>
      <Shelf name="disabled">
        {names.map((variant) => (
          <Button key={variant} variant={variant} text={variant} disabled />
        ))}
      </Shelf>
      <Shelf name="sizes">
        {(["s", "m", "l"] as const).map((size) => (
          <Button
            key={size}
            size={size}
            text={`Size ${size}`}
            icon={<Icon name="favorites" color="text-fixed-light" />}
          />
        ))}
        <Button
          size="l"
          isCircular
          variant="tertiary"
          icon={<Icon name="native-share" />}
          accessibilityLabel="Share"
        />
        <Button size="m" isCircular variant="outlined" text="Follow" />
      </Shelf>
      <ContentMarginContainer gap="space-8">
        <Checkout />
        <AddToCart />
        <Button variant="outlined" size="l" text="Cancel" />
        <Button
          variant="tertiary"
          size="l"
          text="A long title takes as many lines as it needs, here at least two of them"
          icon={<Icon name="favorites" />}
        />
        <Button
          variant="tertiary"
          singleLine
          text="A long title on one line is cut at its end, as this one here"
        />
        <Button
          variant="secondary"
          text="Edge to edge"
          justificationStyle="edge-to-edge"
          right={<Icon name="right-chevron" color="text-inverse" />}
        />
        <CallToActionButton hideGutters action={{ text: "See all reviews", onPress: () => undefined }} />
        <HStack gap="space-8">
          <Button variant="outlined" text="Not now" containerStyle={{ flex: 1 }} />
          <Button text="Delete" variant="dangerous" containerStyle={{ flex: 1 }} />
        </HStack>
      </ContentMarginContainer>
      <Shelf name="press to load">
        {names.slice(0, 5).map((variant) => (
          <Loading key={variant} variant={variant} text={variant} />
        ))}
      </Shelf>
      <Shelf name="icon buttons">
        {names.map((variant) => (
          <Ground key={variant} variant={variant}>
            <IconButton name="favorites" variant={variant} accessibilityLabel={variant} />
          </Ground>
        ))}
        {(["s", "m", "l", "xl"] as const).map((size) => (
          <IconButton
            key={size}
            name="native-share"
            variant="tertiary"
            size={size}
            accessibilityLabel={size}
          />
        ))}
        <IconButton name="favorites" disabled accessibilityLabel="Disabled" />
        <IconButton name="favorites" loading accessibilityLabel="Loading" />
        <IconButton name="cross" inline variant="text" accessibilityLabel="Inline" />
      </Shelf>
      <Shelf name="text buttons">
        {textButtons.map(({ name, ...props }) => (
          <TextButton key={name} fullWidth={false} {...props}>
            {name}
          </TextButton>
        ))}
      </Shelf>
      <Shelf name="spinners and ticks">
        {(Object.keys(SPINNER_SIZES) as (keyof typeof SPINNER_SIZES)[]).map((size) => (
          <TovoSpinner key={size} size={size} />
        ))}
        <Ticking />
      </Shelf>
      <ContentMarginContainer gap="space-16">
        <ProgressBar progress={0.6} />
        <ProgressBar progress={0.8} variant="tovo-cash" withAnimation animationDelay={1000} />
        <Card gap="space-8">
          <LargeTitle hideGutters paddingBottom="space-0" />
          <PlaceholderBox height={80} borderRadius="radius-12" />
          <PlaceholderBox isText height={20} width="70%" startTransparent />
        </Card>
        <Party />
      </ContentMarginContainer>
    </VStack>
  );
}

/** The buttons of cash rewards stand on dark cards. */
const Ground = ({ variant, children }: { variant: ButtonVariant; children: ReactNode }) => (
  <Box
    padding="space-4"
    borderRadius="radius-16"
    backgroundColor={variant.startsWith("cash") ? "bg-fill-fixed-dusk" : undefined}
  >
    {children}
  </Box>
);

/**
 * Puts a caption above a wrapping row. The name is shown as it is given, which is why the callers
 * pass words and not keys.
 */
const Shelf = ({ name, children }: { name: string; children: ReactNode }) => (
  <ContentMarginContainer gap="space-8">
    <Text variant="captionBold" color="text-secondary">
      {name}
    </Text>
    <HStack flexWrap="wrap" alignItems="center" gap="space-8">
      {children}
    </HStack>
  </ContentMarginContainer>
);

/**
 * Holds a flag that turns itself off. A press at 0 ms sets it to true, and the timer sets it back
 * to false at 2500 ms, so a caller needs no handler for the end.
 */
function useBriefly() {
  const [isOn, setIsOn] = useState(false);
  const switchOn = () => {
    setIsOn(true);
    setTimeout(() => setIsOn(false), 2500);
  };
  // Without as const the result would be typed as an array whose entries may be either the flag or
  // the function. As a tuple, each keeps its own type when the caller takes it apart.
  return [isOn, switchOn] as const;
}

/**
 * Imitates a request: pressing shows the loading state for two and a half seconds, then the button
 * returns to normal.
 */
function Loading(props: ButtonProps) {
  const [loading, load] = useBriefly();
  // Loading and onPress follow the spread, so they replace whatever the caller passed under those
  // names.
  return <Button {...props} loading={loading} onPress={load} />;
}

/**
 * Goes through Loading, so the large button can be pressed to see its indicator on the right.
 */
const Checkout = () => <Loading size="l" text="Check out" rightLoadingIndicator />;

/**
 * Needs no state here: the text and icon to confirm with are handed over in onPressThenConfirm,
 * and the button itself deals with the change.
 */
const AddToCart = () => (
  <Button
    size="l"
    variant="secondary"
    text="Add to cart"
    onPressThenConfirm={{ text: "Added", icon: <Icon name="checkmark" color="text-inverse" /> }}
  />
);

/**
 * Starts ticked, and the button flips the value, so both directions of the tick's animation can be
 * watched.
 */
function Ticking() {
  const [checked, setChecked] = useState(true);
  return (
    <>
      <Button size="s" variant="tertiary" text="Tick" onPress={() => setChecked(!checked)} />
      <Box borderWidth={1} borderColor="border-input" borderRadius="radius-4" overflow="hidden">
        <AnimatedTick checked={checked} size={20} />
      </Box>
    </>
  );
}

/**
 * The confetti is mounted by the press and removed by its own onComplete. Removing it matters: the
 * next press then mounts a fresh view, which starts from the beginning. A press while it is still
 * running leaves the flag at true and changes nothing.
 */
function Party() {
  const [isOn, setIsOn] = useState(false);
  return (
    <>
      <Button variant="tertiary" text="Confetti" onPress={() => setIsOn(true)} />
      {isOn && <ConfettiView style={{ height: 300 }} onComplete={() => setIsOn(false)} />}
    </>
  );
}
