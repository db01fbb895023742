import {
  Box,
  Button,
  Picker,
  QuantityPicker,
  Radio,
  RadioButton,
  RadioPickerItem,
  Selector,
  TextFieldErrorFooter,
  VariantPicker,
} from "@app/minis-sdk";
import { useState } from "react";
import { CDN_ORIGIN } from "@/core/endpoints";
import { GalleryRow, GallerySection } from "./GallerySection";

const colours = ["Red", "Ocean blue with white stripes", "Green"];
const sizes = ["S", "M", "L"];
const lengths = Array.from({ length: 16 }, (_, index) => `${28 + index} inches`);
const productOptions = [
  { name: "Color", values: colours },
  { name: "Size", values: sizes },
  { name: "Length", values: lengths },
  { name: "Material", values: ["Cotton"] },
];
/** Nobody makes a green L, and the red M is sold out. */
const variants = colours.flatMap((colour, index) =>
  sizes
    .filter((size) => colour !== "Green" || size !== "L")
    .flatMap((size) =>
      lengths.map((length) => ({
        id: `${colour} ${size}, ${length}`,
        availableForSale: colour !== "Red" || size !== "M",
        image: { url: `${CDN_ORIGIN}/cdn/category-${index + 1}` },
        selectedOptions: [
          { name: "Color", value: colour },
          { name: "Size", value: size },
          { name: "Length", value: length },
          { name: "Material", value: "Cotton" },
        ],
      })),
    ),
);

/** What a shopper chooses with, in every state. */
export function ChoiceViews() {
  const [chosen, setChosen] = useState("Standard");
  const [variant, setVariant] = useState(variants[0]);
  const [isPicking, setPicking] = useState(false);
  const picking = {
    variants,
    productOptions,
    initialSelectedOptions: variants[0]?.selectedOptions,
    onProductVariantUpdated: setVariant,
  };
  return (
    <Box backgroundColor="bg-fill" padding="screen-margin" gap="section-gap">
      <GallerySection name="radios">
        <GalleryRow>
          <Radio />
          <Radio active />
          <Radio active size="m" />
          <Radio active size="m" color="text-critical" />
        </GalleryRow>
        {["Standard", "Express, which takes a night and a morning at most"].map((label) => (
          <RadioPickerItem
            key={label}
            label={label}
            selected={label === chosen}
            onPress={() => setChosen(label)}
          />
        ))}
        <RadioPickerItem
          label="With a picture"
          imageUrl={`${CDN_ORIGIN}/cdn/category-3`}
          rightLabel="€4.90"
          selected={chosen === "picture"}
          onPress={() => setChosen("picture")}
        />
        <RadioPickerItem label="Drone" rightLabel="Unavailable" disabled />
        <GalleryRow>
          {(["s", "m", "l"] as const).map((size) => (
            <RadioButton
              key={size}
              size={size}
              text={`Size ${size}`}
              active={size === chosen}
              onPress={() => setChosen(size)}
            />
          ))}
          <RadioButton text="Primary" variant="primary" active />
        </GalleryRow>
      </GallerySection>
      <GallerySection name="selectors and a picker">
        <Selector label="Delivery" selectedValue={chosen} onPress={() => setPicking(true)} />
        <Selector
          size="s"
          label="A long label that has to be cut"
          selectedValue="A long value, cut as well"
        />
        {isPicking && (
          <Picker
            items={["Standard", "Express", "Collect", "To a locker", "To a neighbor"].map((value) => ({
              value,
            }))}
            selectedValue={chosen}
            headerText="Delivery"
            onValueChange={setChosen}
            handleDismiss={() => setPicking(false)}
          />
        )}
        <TextFieldErrorFooter message="This isn't a postcode." />
      </GallerySection>
      <GallerySection name={`variants: ${variant?.id}`}>
        <Box marginHorizontal="-screen-margin">
          <VariantPicker {...picking} />
        </Box>
        <Box width={200}>
          <VariantPicker {...picking} condensed />
        </Box>
      </GallerySection>
      <GallerySection name="quantities">
        <Quantity label="How many" maxQuantity={12} />
        <GalleryRow>
          <Quantity canDelete />
          <Quantity maxQuantity={1} />
          <Quantity maxQuantity={0} minMaxFeedbackEnabled={false} />
          <Quantity disabled />
        </GalleryRow>
      </GallerySection>
    </Box>
  );
}

interface QuantityProps {
  canDelete?: boolean;
  label?: string;
  maxQuantity?: number;
  minMaxFeedbackEnabled?: boolean;
  disabled?: boolean;
}

function Quantity({ canDelete, ...props }: QuantityProps) {
  const [quantity, setQuantity] = useState(1);
  if (quantity < 0)
    return <Button size="s" variant="tertiary" text="Put back" onPress={() => setQuantity(1)} />;
  return (
    <QuantityPicker
      {...props}
      quantity={quantity}
      onQuantityChange={setQuantity}
      onDelete={canDelete ? () => setQuantity(-1) : undefined}
    />
  );
}
