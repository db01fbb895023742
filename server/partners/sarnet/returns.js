import { ask, call, element as el, on, part, redraw, run, tell } from "./remote.js";

const REASONS = {
  SIZE_TOO_SMALL: "Too small",
  SIZE_TOO_LARGE: "Too large",
  NOT_AS_DESCRIBED: "Not as described",
  DEFECTIVE: "Something is broken",
  UNWANTED: "I changed my mind",
};
const STATUSES = { REQUESTED: "Requested", OPEN: "On its way back", CLOSED: "Completed" };
const DELIVERIES = ["Bring it to a shop", "Have it picked up"];
const DAY = 86_400_000;
/** Milliseconds that a shopper waits for our service. */
const PATIENCE = 20_000;

// What the app tells.
let buyer;
let app = {};
let storage;
let products = [];

// What our service tells.
let order;
let failure = "";

// What the shopper has chosen.
const chosen = new Map();
const sizes = new Map();
let reason = "";
let condition = "";
let comment = { text: "", version: 0 };
let photos = [];
let isSendingPhotos = false;
let resolution = "refund";
let delivery = DELIVERIES[0];
let pickUpDay = new Date(Date.now() + 2 * DAY);
let openPicker = "";
let isSending = false;

/** Throws an error that says what our service has to say to the shopper, if anything. */
async function post(path, body) {
  const [status, answer] = await fetch(`api/${path}`, {
    method: "POST",
    body: JSON.stringify({ ...buyer, ...body }),
    signal: AbortSignal.timeout(PATIENCE),
  })
    .then(async (response) => [response.status, await response.json()])
    .catch(() => []);
  if (status === 200 && answer) return answer;
  throw new Error(status < 500 ? answer?.error : undefined);
}

async function loadOrder() {
  failure = "";
  redraw();
  try {
    const answer = await post("order");
    if (!answer.lines) throw new Error();
    order = answer;
    if (order.lines.length === 1) chosen.set(order.lines[0].id, order.lines[0].quantity);
  } catch (error) {
    failure = error.message || "We can’t reach your order right now.";
  }
  redraw();
}

const draftKey = () => `draft ${buyer.orderId}`;
const keepDraft = () =>
  tell(storage, {
    method: "setItem",
    key: draftKey(),
    value: JSON.stringify({ reason, comment: comment.text }),
  });
async function readDraft() {
  const kept = await ask(storage, { method: "getItem", key: draftKey() }).catch(() => null);
  const draft = JSON.parse(kept ?? "{}");
  reason ||= draft.reason ?? "";
  if (!comment.version) comment = { text: draft.comment ?? "", version: 0 };
  redraw();
}

const listen = (name, callback) =>
  on(name, (arg) => {
    callback(arg);
    redraw();
  });

const text = (content, props) => el("Text", props, content);
const title = (content) => text(content, { variant: "sectionTitle" });
const hint = (content) => text(content, { variant: "bodySmall", color: "text-secondary" });
const icon = (name, size = 24) =>
  el("SvgUri", { uri: new URL(`tovo-${name}.svg`, location.href).href, width: size, height: size });

/** What scrolls, and below it what leads on. */
const screen = (content, footer) =>
  el(
    "KeyboardAvoidingView",
    { behavior: "padding", style: { flex: 1 } },
    el(
      "ScrollView",
      {
        style: { flex: 1 },
        contentContainerStyle: { padding: 20, gap: 16 },
        keyboardShouldPersistTaps: "handled",
      },
      ...content,
    ),
    el(
      "Box",
      { padding: "space-16", gap: "space-8", borderTopWidth: 1, borderColor: "border-secondary" },
      ...footer,
    ),
  );

/** Not by "push": a second press would open the screen twice. */
const go = (navigation, name) => () => call(navigation, { type: "navigate", name });

/** A picture with what it is, and whatever stands at its end. */
const item = ({ title: name, variant, imageUrl }, ...end) =>
  el(
    "Box",
    { flexDirection: "row", alignItems: "center", gap: "space-12" },
    el("ImageBox", { source: { uri: imageUrl }, width: 64, height: 64, borderRadius: "radius-12" }),
    el(
      "Box",
      { flex: 1, gap: "space-4", alignItems: "flex-start" },
      text(name, { variant: "bodyTitleSmall", numberOfLines: 2 }),
      variant && el("Box", { flexDirection: "row" }, el("Badge", { text: variant })),
    ),
    ...end,
  );

const Returns = part("Returns", ({ navigation }) =>
  screen(
    order.returns.map(({ id, status, lines, resolution: wish, photos: sent = [] }) =>
      el(
        "Box",
        {
          id,
          gap: "space-12",
          padding: "space-16",
          borderRadius: "radius-16",
          backgroundColor: "bg-fill-secondary",
        },
        text(STATUSES[status] ?? status, { variant: "bodyTitleLarge" }),
        wish && hint(wish),
        ...lines.map((line) => item(line, text(`× ${line.quantity}`))),
        sent.length > 0 && hint(sent.length > 1 ? `With ${sent.length} photos` : "With a photo"),
      ),
    ),
    [
      el("Button", {
        text: "Return something else",
        size: "l",
        disabled: !order.lines.length,
        onPress: on("returns.more", go(navigation, "Items")),
      }),
    ],
  ),
);

const Items = part("Items", ({ navigation }) =>
  screen(
    [
      title("What would you like to send back?"),
      ...order.lines.flatMap((line, index) => {
        const quantity = chosen.get(line.id) ?? 0;
        const toggle = listen(`items.toggle ${line.id}`, () =>
          quantity ? chosen.delete(line.id) : chosen.set(line.id, 1),
        );
        return [
          index > 0 && el("Divider", { id: `divider ${line.id}` }),
          el(
            "PressableAnimated",
            {
              id: line.id,
              onPress: toggle,
              isListItem: true,
              accessibilityRole: "checkbox",
              accessibilityLabel: line.title,
              "aria-checked": quantity > 0,
            },
            item(line, icon(quantity ? "checkbox-clicked" : "checkbox")),
          ),
          quantity > 0 &&
            line.quantity > 1 &&
            el("QuantityPicker", {
              id: `quantity ${line.id}`,
              label: "How many?",
              quantity,
              maxQuantity: line.quantity,
              onQuantityChange: listen(`items.quantity ${line.id}`, ({ newQuantity }) =>
                chosen.set(line.id, newQuantity),
              ),
            }),
        ];
      }),
      !order.lines.length && hint("There is nothing left of this order that can go back."),
    ],
    [
      el("Button", {
        text: "Continue",
        size: "l",
        disabled: !chosen.size,
        onPress: on("items.continue", go(navigation, "Reason")),
      }),
    ],
  ),
);

async function addPhotos(method) {
  if (isSendingPhotos) return;
  isSendingPhotos = true;
  redraw();
  try {
    const args = {
      options: { multiple: method === "openPicker", longestSide: 1600 },
      widgetId: "returns",
      url: location.href.replace(/\/$/, ""),
    };
    photos = [...photos, ...(await ask("proxy-native-image-picker", { method, args }, "callbackId"))];
  } catch {
    // They have taken none.
  }
  isSendingPhotos = false;
  redraw();
}

const Reason = part("Reason", ({ navigation }) =>
  screen(
    [
      title("What is wrong with it?"),
      ...Object.entries(REASONS).map(([value, label]) =>
        el("RadioPickerItem", {
          id: value,
          label,
          selected: value === reason,
          onPress: listen(`reason ${value}`, () => {
            reason = value;
          }),
        }),
      ),
      el("Divider"),
      title("How much was it worn?"),
      el("ImageMultipleChoice", {
        choices: order.conditions,
        selectedIndexes: [order.conditions.findIndex(({ value }) => value === condition)],
        imageSize: 104,
        onChoiceSelected: listen("reason.condition", ({ value }) => {
          condition = value;
        }),
      }),
      el("TextField", {
        id: "comment",
        label: "Anything to add?",
        multiline: true,
        value: comment.text,
        version: comment.version,
        onChangeText: listen("reason.comment", (typed) => {
          comment = typed;
        }),
      }),
      photos.length > 0 &&
        el(
          "Box",
          { id: "photos", flexDirection: "row", flexWrap: "wrap", gap: "space-8" },
          ...photos.map((uri) =>
            el("ImageBox", { id: uri, source: { uri }, width: 72, height: 72, borderRadius: "radius-12" }),
          ),
        ),
      el(
        "Box",
        { id: "add photos", flexDirection: "row", flexWrap: "wrap", gap: "space-8" },
        el("Button", {
          text: "Add photos",
          variant: "tertiary",
          leftIcon: "photo",
          loading: isSendingPhotos,
          onPress: on("reason.photos", () => addPhotos("openPicker")),
        }),
        el("Button", {
          text: "Take one",
          variant: "tertiary",
          leftIcon: "camera",
          disabled: isSendingPhotos,
          onPress: on("reason.camera", () => addPhotos("openCamera")),
        }),
      ),
    ],
    [
      el("Button", {
        text: "Continue",
        size: "l",
        disabled: !reason || isSendingPhotos,
        onPress: on("reason.continue", () => {
          keepDraft();
          go(navigation, "Resolution")();
        }),
      }),
    ],
  ),
);

/** Of what is chosen and comes in sizes. */
const exchangeable = () =>
  order.lines.flatMap((line) => {
    const product = chosen.has(line.id) && products.find(({ id }) => id === line.productId);
    return product && product.variants.nodes.length > 1 ? { line, product } : [];
  });

/** What was chosen before may come in no other size. */
const isExchange = () => resolution === "exchange" && exchangeable().length > 0;

const isChosen = (wish) => wish === (isExchange() ? "exchange" : "refund");

const choice = (value, iconName, label, explanation) =>
  el(
    "PressableAnimated",
    {
      id: value,
      accessibilityRole: "radio",
      accessibilityLabel: label,
      "aria-checked": isChosen(value),
      onPress: listen(`resolution ${value}`, () => {
        resolution = value;
      }),
    },
    el(
      "Box",
      {
        flexDirection: "row",
        alignItems: "center",
        gap: "space-12",
        padding: "space-16",
        borderRadius: "radius-16",
        borderWidth: 1,
        borderColor: isChosen(value) ? "border-brand" : "border",
      },
      icon(iconName),
      el("Box", { flex: 1 }, text(label, { variant: "bodyTitleLarge" }), hint(explanation)),
      icon(isChosen(value) ? "circle-filled" : "circle"),
    ),
  );

const row = (name, label, value) =>
  el(
    "PressableAnimated",
    {
      id: name,
      accessibilityRole: "button",
      accessibilityLabel: `${label}: ${value}`,
      onPress: listen(`open ${name}`, () => {
        openPicker = name;
      }),
    },
    el(
      "Box",
      { flexDirection: "row", alignItems: "center", gap: "space-8", paddingVertical: "space-8" },
      el("Box", { flex: 1 }, hint(label), text(value)),
      el("Icon", { name: "chevron-right", size: "s" }),
    ),
  );

const dayOf = (date) => date.toLocaleDateString("en-US", { weekday: "long", month: "long", day: "numeric" });
const close = () => {
  openPicker = "";
};

const Resolution = part("Resolution", ({ navigation }) => {
  const swaps = exchangeable();
  const isReady = !isExchange() || swaps.every(({ line }) => sizes.get(line.id));
  return screen(
    [
      title("What would you like instead?"),
      choice("refund", "refund", "My money back", "Within five days of its arrival"),
      swaps.length > 0 &&
        choice("exchange", "variant-exchange", "Another size", "It leaves as soon as yours is on its way"),
      ...(isExchange() ? swaps : []).map(({ line, product }) =>
        el(
          "Box",
          // The picker has margins of its own.
          { id: `size ${line.id}`, gap: "space-4", style: { marginHorizontal: -20 } },
          text(line.title, { variant: "bodyTitleSmall", marginHorizontal: "screen-margin" }),
          el("VariantPicker", {
            variants: product.variants.nodes,
            productOptions: product.options,
            initialSelectedOptions: (
              sizes.get(line.id) ?? product.variants.nodes.find(({ id }) => id === line.variantId)
            )?.selectedOptions,
            onProductVariantUpdated: listen(`resolution.size ${line.id}`, (variant) =>
              sizes.set(line.id, variant?.availableForSale ? variant : undefined),
            ),
          }),
          !sizes.get(line.id) &&
            text(sizes.has(line.id) ? "This size is sold out." : "Choose the size that you want.", {
              variant: "caption",
              color: "text-secondary",
              marginHorizontal: "screen-margin",
            }),
        ),
      ),
      el("Divider"),
      title("How does it travel?"),
      row("delivery", "Return by", delivery),
      delivery === DELIVERIES[1] && row("day", "Day of pick-up", dayOf(pickUpDay)),
      openPicker === "delivery" &&
        el("Picker", {
          id: "delivery picker",
          headerText: "Return by",
          items: DELIVERIES.map((value) => ({ value })),
          selectedValue: delivery,
          onValueChange: listen("resolution.delivery", (value) => {
            delivery = value;
          }),
          handleDismiss: listen("resolution.delivery.close", close),
        }),
      el("DatePicker", {
        id: "day picker",
        value: pickUpDay,
        isOpen: openPicker === "day",
        iosHeaderText: "Day of pick-up",
        onValueChange: listen("resolution.day", (value) => {
          pickUpDay = new Date(value);
        }),
        onDismiss: listen("resolution.day.close", close),
      }),
    ],
    [
      el("Button", {
        text: "Send the request",
        size: "l",
        loading: isSending,
        disabled: !isReady,
        onPress: on("resolution.send", () => send(navigation)),
      }),
    ],
  );
});

/** What was sent last, and its name: our service may have taken it though its answer was lost. */
let sent = { wish: "", key: "" };

async function send(navigation) {
  if (isSending) return;
  isSending = true;
  redraw();
  const swapped = exchangeable().map(({ line }) => `${line.title} in ${sizes.get(line.id)?.title}`);
  const request = {
    lines: [...chosen].map(([sourceLineItemId, quantity]) => ({
      sourceLineItemId,
      quantity,
      returnReason: reason,
    })),
    resolution: isExchange() ? `Instead: ${swapped.join(", ")}` : "Money back",
    comment: [condition, comment.text].filter(Boolean).join(". "),
    photos,
    delivery: delivery === DELIVERIES[1] ? `${delivery} on ${dayOf(pickUpDay)}` : delivery,
  };
  const wish = JSON.stringify(request);
  if (wish !== sent.wish) sent = { wish, key: `${Date.now()} ${Math.random()}` };
  try {
    const { id } = await post("returns", { ...request, key: sent.key });
    if (!id) throw new Error();
    tell(storage, { method: "removeItem", key: draftKey() });
    // Nobody comes back to what is sent.
    call(navigation, {
      type: "dispatch",
      action: { type: "RESET", payload: { routes: [{ name: "Done" }] } },
    });
  } catch (error) {
    const message = error.message || "Your return couldn’t be sent. Please try again.";
    tell(app.execute, { method: "showErrorToast", params: { message } });
  }
  isSending = false;
  redraw();
}

let headerOf;
const Done = part("Done", ({ navigation }) => {
  if (navigation !== undefined && navigation !== headerOf) {
    headerOf = navigation;
    call(navigation, { type: "setOptions", options: { headerRight: PackingLink } });
  }
  const others = products.filter(({ id }) => order.others.includes(id));
  return el(
    "Box",
    { flex: 1, padding: "space-20", gap: "space-16" },
    el(
      "Box",
      { alignItems: "center", gap: "space-8" },
      icon("success-check", 56),
      text("We have your request", { variant: "sectionTitle", textAlign: "center" }),
      text("You get a label by email. Put everything back into its box.", {
        textAlign: "center",
        color: "text-secondary",
      }),
    ),
    el("Button", {
      text: "Back to the order",
      size: "l",
      onPress: on("done.close", () => tell(app.execute, { method: "closeMini" })),
    }),
    others.length > 0 && text(`More from ${order.store}`, { variant: "bodyTitleLarge" }),
    others.length > 0 && el("ProductCardGrid", { id: "others", products: others, renderItem: Other }),
  );
});

const Other = part("Other", ({ product }) =>
  el("ProductCard", { id: product.id, product, rezeId: product.reze?.id }),
);

const PackingLink = part("PackingLink", () =>
  el(
    "PressableAnimated",
    {
      id: "packing",
      accessibilityRole: "button",
      accessibilityLabel: "How to pack it",
      onPress: on("packing.open", () => go(headerOf, "Packing")()),
    },
    el("Box", { padding: "space-12" }, el("Icon", { name: "information" })),
  ),
);

const Packing = part("Packing", () =>
  screen(
    [
      el("Video", {
        source: { uri: order.filmUrl },
        muted: true,
        repeat: true,
        resizeMode: "cover",
        style: { height: 280, borderRadius: 16 },
      }),
      text("Use the box that it came in, and close it with tape. The label goes over the old one."),
    ],
    [
      el("Button", {
        text: "Read the return policy",
        variant: "tertiary",
        size: "l",
        onPress: on("packing.policy", async () => {
          const url = order.policyUrl;
          const request = (method) => ask("proxy-native-linking", { method, url }, "callbackId");
          if (await request("canOpenURL")) await request("openURL");
        }),
      }),
    ],
  ),
);

const SCREENS = { Returns, Items, Reason, Resolution, Done, Packing };
const TITLES = { Returns: "Your returns", Packing: "How to pack it" };

const hooks = [
  {
    id: "params",
    type: "useMinisParams",
    arg: on("params", ({ extensionData }) => {
      const { id, email } = extensionData?.order ?? {};
      if (buyer) return;
      buyer = { orderId: id ?? "", email: email ?? "" };
      if (id) void loadOrder();
      else failure = "Open this from the order that you want to return.";
      redraw();
    }),
  },
  {
    id: "storage",
    type: "useAsyncStorage",
    arg: on("storage", ({ execute }) => {
      storage = execute;
    }),
  },
  {
    id: "actions",
    type: "useTovoActions",
    arg: on("actions", (binding) => {
      app = binding;
    }),
  },
];

/** Milliseconds until the app is asked again for products that didn't come. */
const RETRY_DELAY = 3000;
let productsAttempt = 1;

const productsHook = () => ({
  // Another one begins anew.
  id: `products ${productsAttempt}`,
  type: "useMinisQuery",
  arg: {
    callbackId: on("products", ({ data, error }) => {
      // Without them nothing could be swapped for another size.
      if (error) {
        setTimeout(() => {
          productsAttempt += 1;
          redraw();
        }, RETRY_DELAY);
      }
      if (!data) return;
      products = data.nodes.filter((product) => product?.variants);
      redraw();
    }),
    query: order.productsQuery,
    inputs: {
      variables: { ids: [...new Set([...order.lines.map(({ productId }) => productId), ...order.others])] },
    },
  },
});

let hasDraft = false;
run(({ stack }) => () => {
  if (order && !hasDraft) {
    hasDraft = true;
    void readDraft();
  }
  const waiting = failure
    ? [
        text(failure, { textAlign: "center" }),
        buyer?.orderId && el("Button", { text: "Try again", onPress: on("load", loadOrder) }),
      ]
    : [el("Spinner", { size: "large" })];
  const first = order?.returns.length ? "Returns" : "Items";
  const navigator =
    order &&
    el(
      "Stack.Navigator",
      {
        $stack: stack,
        initialRouteName: first,
        screenOptions: { headerShadowVisible: false },
      },
      ...Object.entries(SCREENS).map(([name, component]) =>
        el("Stack.Screen", {
          id: name,
          name,
          component,
          options: {
            title: TITLES[name] ?? "Start a return",
            // In a browser a way back from the first screen would lead nowhere.
            headerLeft: name === first || name === "Done" ? null : undefined,
          },
        }),
      ),
    );
  return el(
    "fragment",
    { id: "root", hooks: order ? [...hooks, productsHook()] : hooks },
    el("StatusBar", { barStyle: "dark-content" }),
    order
      ? el("NavigationContainer", { id: "screens" }, navigator)
      : el(
          "Box",
          { id: "waiting", flex: 1, padding: "space-24", gap: "space-16", justifyContent: "center" },
          ...waiting,
        ),
  );
});
