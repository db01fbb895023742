import {
  Badge,
  Box,
  Button,
  DatePicker,
  type DatePickerProps,
  Divider,
  Icon,
  ImageBox,
  ImageMultipleChoice,
  Picker,
  PressableAnimated,
  ProductCard,
  QuantityPicker,
  RadioPickerItem,
  Spinner,
  Text,
  VariantPicker,
  Video,
} from "@app/minis-legacy-sdk";
import type { ReactNode } from "react";
import { KeyboardAvoidingView, ScrollView, StatusBar } from "react-native";
import type { Components } from "../tree/RemoteTree";
import { StackNavigator } from "../tree/StackNavigator";
import { SvgUri } from "./icons";
import { NavigationContainer } from "./NavigationContainer";
import { ProductCardGridWrapper } from "./ProductCardGridWrapper";
import { first, nothing, remote } from "./remote";
import { TextFieldWrapper } from "./TextFieldWrapper";

const Fragment = ({ children }: { children?: ReactNode }) => children;

/** As the page sends it, a date is a text or milliseconds. */
const RemoteDatePicker = ({
  value,
  ...props
}: Omit<DatePickerProps, "value"> & { value: string | number }) => (
  <DatePicker {...props} value={new Date(value)} />
);
RemoteDatePicker.displayName = "DatePicker";

const ImageMultipleChoiceWrapper = remote(
  ImageMultipleChoice,
  { onChoiceSelected: (index, value) => ({ index, value }) },
  { onChoiceSelected: nothing },
);

/** All that a page's screen can be made of. */
export const COMPONENTS: Components = {
  fragment: Fragment,
  Badge,
  Box,
  Button: remote(Button, { onPress: nothing }),
  DatePicker: remote(
    RemoteDatePicker,
    { onValueChange: first, onDismiss: nothing },
    { onValueChange: nothing },
  ),
  Divider,
  Icon,
  ImageBox,
  // Other choices begin without one that is chosen.
  ImageMultipleChoice: (props) => (
    <ImageMultipleChoiceWrapper key={JSON.stringify(props.choices)} {...props} />
  ),
  KeyboardAvoidingView,
  NavigationContainer,
  Picker: remote(Picker, { onValueChange: first, handleDismiss: nothing }, { handleDismiss: nothing }),
  PressableAnimated: remote(PressableAnimated, { onPress: nothing }),
  ProductCard: remote(ProductCard, { onFavoriteToggled: first }),
  ProductCardGrid: ProductCardGridWrapper,
  QuantityPicker: remote(
    QuantityPicker,
    {
      onDelete: nothing,
      onQuantityChange: (newQuantity, userInteraction) => ({ newQuantity, userInteraction }),
    },
    { onQuantityChange: nothing },
  ),
  RadioPickerItem: remote(RadioPickerItem, { onPress: nothing }),
  ScrollView,
  Spinner,
  "Stack.Navigator": StackNavigator,
  StatusBar,
  SvgUri,
  Text,
  TextField: TextFieldWrapper,
  VariantPicker: remote(
    VariantPicker,
    { onProductVariantUpdated: first },
    { onProductVariantUpdated: nothing },
  ),
  Video,
};
