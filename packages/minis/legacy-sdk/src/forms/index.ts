export {
  Picker,
  QUANTITY_PICKER_HEIGHT,
  QuantityPicker,
  QuantityPickerButton,
  Radio,
  RadioButton,
  // Unlike that of the other SDK, its picture comes from any host.
  RadioPickerItemView as RadioPickerItem,
  Selector,
  TextField,
  TextFieldErrorFooter,
  type TextFieldProps,
} from "@app/minis-sdk";
export {
  ImageMultipleChoice,
  ImageMultipleChoice as ImageCarousel,
  type ImageMultipleChoiceProps,
  type ImageMultipleChoiceProps as ImageCarouselProps,
} from "./ImageMultipleChoice";
export * from "./MultipleChoice";
export * from "./ToggleButton";
export * from "./variants";
