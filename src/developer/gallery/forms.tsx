/*
 * Gathers the controls for typing and choosing in named groups. Controls such as TextField take
 * their value and change handler from outside, so small wrappers like Field, Ticked, Quantity and
 * Options hold that state and pass the other props through. Samples that show a fixed state, such
 * as the switches, radios and chips, are drawn without a wrapper. The wrappers do not share state
 * with one another, so changing one sample leaves the others as they are.
 */
import { type ComponentProps, type ReactNode, useRef, useState } from "react";
import type { TextInputInstance } from "react-native";
import { PhoneNumberVerificationView } from "@/features/pay/verification/PhoneNumberVerificationView";
import { Checkbox } from "@/shared/components/forms/Checkbox";
import { Chip, type ChipProps } from "@/shared/components/forms/Chip";
import type { ColorOption } from "@/shared/components/forms/ColorDot";
import { PasscodeInput } from "@/shared/components/forms/PasscodeInput";
import { Radio } from "@/shared/components/forms/Radio";
import { SelectorRow } from "@/shared/components/forms/SelectorRow";
import { SettingsSectionItem } from "@/shared/components/forms/SettingsSectionItem";
import { SettingsToggleItem } from "@/shared/components/forms/SettingsToggleItem";
import { Slider } from "@/shared/components/forms/Slider";
import { TextField, type TextFieldProps } from "@/shared/components/forms/TextField";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { QuantityPicker } from "@/shared/components/quantity-picker/QuantityPicker";
import { Text } from "@/shared/components/text/Text";
import { FieldEditor } from "../staff/json/FieldEditor";

/**
 * The name is taken out as key and text, and the rest is spread after the chip's empty onPress, so
 * an entry with an onPress of its own would replace it.
 */
const chips: (ChipProps & { name: string })[] = [
  { name: "Sneakers" },
  { name: "On sale", selectable: true, selected: true, circular: true },
  { name: "New in", variant: "store" },
];

const nothing = () => undefined;
/**
 * The resting state of a phone verification. The group for one-time codes spreads it and overrides
 * one field at a time, giving a view that is busy checking a code and one with the error
 * "invalid_code".
 */
const verification = {
  isVerifyingCode: false,
  isSendingCode: false,
  isRemovingNumber: false,
  verificationError: undefined,
  clearVerificationError: nothing,
  // Async, so that the view gets a promise as it would from a real request. It resolves to
  // undefined without sending anything.
  submitCode: async () => undefined,
  resendCode: async () => undefined,
};
const phoneCode = { phoneNumber: "+1 503 555 0142", onRemovePhoneNumber: nothing };

/**
 * This prefix has its own colour and ignores the one that generate is offered.
 */
const prefix = <Text color="text-secondary">+49</Text>;

/** Everything that users type into and choose with. */
const FormsGallery = () => (
  <VStack backgroundColor="bg" padding="screen-margin" gap="section-gap">
    <Group name="Text fields">
      <Names />
      <Field label="Email" start="ada@example" error="This address is not complete." />
      <Field
        label="Street"
        leadingComponent={{
          align: "box",
          // The field calls this with a colour, which has to be passed on to the icon for the two
          // to match.
          generate: (color) => <Icon name="search" size="l" color={color} />,
        }}
      />
      <Field label="Phone" start="151 2345678" leadingComponent={{ align: "text", generate: () => prefix }} />
      <Field
        label="Card number"
        start="42424242"
        mask="[0000] [0000] [0000] [0000]"
        includeClearButton="always"
      />
      <Field label="Date of birth" placeholder="YYYY-MM-DD" mask="[0000]-[00]-[00]" />
      <Field label="Country" start="Germany" disabled icon={<Icon name="bold-down-chevron" />} />
      <Field label="Your review" start="Fits well." multiline maxLength={200} showTextCount />
      <Joined />
    </Group>
    <Group name="One-time code">
      <PasscodeInput />
      <PhoneNumberVerificationView {...phoneCode} verification={{ ...verification, isVerifyingCode: true }} />
      <PhoneNumberVerificationView
        {...phoneCode}
        verification={{ ...verification, verificationError: "invalid_code" }}
      />
    </Group>
    <Group name="Marks">
      <Ticked label="Send me news about my orders" />
      <Ticked label="On the right, and a little larger" alignCheckRight scale={1.2} />
      <Checkbox label="Disabled" checked disabled />
      <Radios />
    </Group>
    <Group name="Options">
      <Options multiSelect={false} />
      <Options multiSelect />
    </Group>
    <Group name="Switches">
      <SettingsToggleItem label="Parcels on their way" description="When something has moved" toggled />
      <SettingsToggleItem label="Offers" />
      <SettingsToggleItem label="Not for this phone" disabled toggled />
      <SettingsSectionItem label="Currency" description="US dollar" canNavigate onPress={() => undefined} />
      <SettingsSectionItem label="Payment cards" disabled canNavigate onPress={() => undefined} />
    </Group>
    <Group name="Quantities">
      <Quantity label="How many" />
      <Quantity maxQuantity={3} onDelete={() => undefined} />
      <Quantity disabled />
    </Group>
    <Group name="Slider">
      <Slider accessibilityLabel="Brightness" value={40} maximumValue={100} onValueChange={nothing} />
    </Group>
    <Group name="Chips">
      <HStack gap="space-8" flexWrap="wrap">
        {chips.map(({ name, ...props }) => (
          <Chip key={name} onPress={() => undefined} {...props}>
            {name}
          </Chip>
        ))}
      </HStack>
    </Group>
    <Group name="JSON, by field">
      <JSONFields />
    </Group>
  </VStack>
);

const Group = ({ name, children }: { name: string; children: ReactNode }) => (
  <VStack gap="space-12">
    <Text variant="sectionTitle">{name}</Text>
    {children}
  </VStack>
);

/**
 * Keeps the text for a TextField, beginning with start or with nothing. Start is taken out of the
 * props because it belongs to this wrapper, while a ref, as given by Names, travels on with the
 * rest.
 */
function Field({ start = "", ...props }: TextFieldProps & { start?: string }) {
  const [value, setValue] = useState(start);
  // Value and handler follow the spread, so the state held here stays the one source of the text.
  return <TextField {...props} value={value} onChangeText={setValue} />;
}

/**
 * Links two fields, so that the first name can hand the focus on to the last name.
 */
function Names() {
  const last = useRef<TextInputInstance>(null);
  // The ref is still null while this renders for the first time. Looking it up inside the
  // functions delays that until they are called, when the second field is mounted, and the
  // optional call does nothing if it is not.
  const next = { focus: () => last.current?.focus(), blur: () => last.current?.blur() };
  return (
    <>
      <Field label="First name" start="Ada" nextFocusableInput={next} />
      <Field label="Last name" ref={last} />
    </>
  );
}

/**
 * Both editors work on the same object, each at its own dotted path: "card.title" leads to "Boots"
 * and "card.sizes" to the list 38, 39.
 */
function JSONFields() {
  // The pair of value and setter is kept whole, because FieldEditor takes it as one prop. Sharing
  // the pair means that a change made in one editor is seen by the other.
  const state = useState({ card: { title: "Boots", sizes: [38, 39] } });
  return (
    <>
      <FieldEditor state={state} field="card.title" presets={[{ name: "Long", value: "Boots for rain" }]} />
      <FieldEditor state={state} field="card.sizes" />
    </>
  );
}

/**
 * Makes two fields look like one box: the corners where they meet lose their radius, and the upper
 * field gives up its bottom border so that the lower one's top border is the single line between
 * them.
 */
const Joined = () => (
  <VStack>
    <Field
      label="Expires"
      borderRadiusOverrides={{
        borderBottomLeftRadius: "radius-none",
        borderBottomRightRadius: "radius-none",
      }}
      borderWidthOverrides={{ borderBottomWidth: 0 }}
    />
    <Field
      label="Security code"
      borderRadiusOverrides={{ borderTopLeftRadius: "radius-none", borderTopRightRadius: "radius-none" }}
    />
  </VStack>
);

/**
 * Starts checked. The checkbox reports the new value to onChange, which stores it directly.
 */
function Ticked(props: { label: string; alignCheckRight?: boolean; scale?: number }) {
  const [checked, setChecked] = useState(true);
  return <Checkbox {...props} checked={checked} onChange={setChecked} />;
}

/**
 * The type leaves out quantity and its handler, since this wrapper supplies them, and a caller can
 * set the rest, such as maxQuantity. The count starts at 1.
 */
function Quantity(props: Omit<ComponentProps<typeof QuantityPicker>, "quantity" | "onQuantityChange">) {
  const [quantity, setQuantity] = useState(1);
  return <QuantityPicker {...props} quantity={quantity} onQuantityChange={setQuantity} />;
}

const Radios = () => (
  <HStack gap="space-12">
    <Radio />
    <Radio active />
    <Radio size="m" />
    <Radio size="m" active />
  </HStack>
);

/**
 * Colour rows are described by a configuration in place of a text label. White asks for a border,
 * red does not.
 */
const white: ColorOption = { label: "White", configuration: { hex: "#FFFFFF", type: "light", border: true } };
const red: ColorOption = { label: "Red", configuration: { hex: "#D6374E", type: "light", border: false } };

/**
 * Draws the same rows for single and multiple choice. The selection is a list of names in both
 * cases, so the rows need not know which rule applies.
 */
function Options({ multiSelect }: { multiSelect: boolean }) {
  const [selected, setSelected] = useState(["Small"]);
  // Builds the props that the rows have in common. The name is what goes into the selection and
  // must be unique among the rows, while the label is passed separately, which lets the colour
  // rows do without one.
  const row = (name: string) => ({
    multiSelect,
    selected: selected.includes(name),
    // The updater form receives the latest list, so quick presses one after another each build on
    // the result of the one before.
    onPress: () =>
      setSelected((names) => {
        // With single choice the pressed name replaces the list, so pressing the selected row
        // again keeps it selected and the choice cannot become empty.
        if (!multiSelect) return [name];
        // With multiple choice a press toggles. From Small, pressing Medium gives Small and
        // Medium, and pressing Small then leaves Medium. Both branches return a new array, which
        // React needs in order to notice the change.
        return names.includes(name) ? names.filter((other) => other !== name) : [...names, name];
      }),
  });
  return (
    <VStack>
      <SelectorRow {...row("Small")} label="Small" />
      <SelectorRow {...row("Medium")} label="Medium" subLabel="Fits most people" />
      <SelectorRow {...row("Large")} label="Large" inactive rightLabel="Sold out" />
      <SelectorRow {...row("Huge")} label="Huge" disabled />
      <SelectorRow {...row("White")} isColor color={white} />
      <SelectorRow {...row("Red")} isColor color={red} />
      <SelectorRow {...row("")} loading />
    </VStack>
  );
}

export default FormsGallery;
