/*
 * Draws the SDK's button with a look chosen by the place in the app where the block stands.
 */
import { type ButtonProps, Button as SDKButton } from "@app/minis-sdk";
import { useExtensionTovoActions } from "../bridge/useTovoActions";
import { useMinisParams } from "../hooks/MinisParamsProvider";
import type { ExtensionTarget } from "../targets";
import { ExtensionProviders } from "./ExtensionProviders";

/**
 * A target without an entry gets the SDK's own defaults.
 */
const looks: { readonly [target in ExtensionTarget]?: Pick<ButtonProps, "variant" | "size"> } = {
  "tovo.product.policies.render-after": { variant: "tertiary" },
  "tovo.product.block.render": { variant: "tertiary" },
  "tovo.store.block.render": { variant: "tertiary" },
  "tovo.order-management.order-details.render-after": { variant: "tertiary", size: "l" },
  "tovo.order-management.visit-reze.render-after": { variant: "tertiary", size: "l" },
};

/** A button in the look of the page around it. It opens the mini, unless it is told otherwise. */
export function Button(props: ButtonProps) {
  // Without an extension context there is no target, and no look is added. The caller's props are
  // spread after the look and win: size "m" would replace the "l" of the order pages.
  const target = useMinisParams().extensionContext?.extensionTarget;
  const { openMiniViewer } = useExtensionTovoActions();
  return (
    <ExtensionProviders>
      <SDKButton
        {...(target && looks[target])}
        {...props}
        onPress={props.onPress ?? (() => void openMiniViewer())}
      />
    </ExtensionProviders>
  );
}
