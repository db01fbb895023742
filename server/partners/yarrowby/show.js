// The live show: a film, a clock, and whoever watches. The app hears of all that happens, and asks for what its
// viewer does.

const { title, aspectRatio, isRecording, products } = JSON.parse(
  document.getElementById("show").textContent,
) ?? { products: [] };
const film = document.querySelector("video");

function tell(name, payload) {
  // In a browser the app has this page in a frame. On phones it listens to the page's own window.
  if (parent !== window) parent.postMessage(JSON.stringify({ name, payload }), "*");
  else postMessage({ name, payload }, location.origin);
}

// The film

async function play() {
  film.muted = false;
  try {
    await film.play();
  } catch {
    // Browsers let nothing be heard before the first touch.
    film.muted = true;
    await film.play().catch(() => undefined);
  }
}
let alreadyPlayed = false;
const tellPlaying = () => {
  alreadyPlayed ||= !film.paused;
  tell("video:playingChange", { isPlaying: !film.paused, alreadyPlayed });
};
const tellTime = () =>
  tell("video:timeChange", { currentTime: film.currentTime, duration: film.duration || 0 });
for (const name of ["playing", "pause", "ended"]) film.addEventListener(name, tellPlaying);
for (const name of ["loadedmetadata", "timeupdate", "seeked"]) film.addEventListener(name, tellTime);
film.addEventListener("error", () => tell("video:error", { error: { code: film.error?.code } }));

// The chat

const WAIT = 60_000;
const LIMIT = 3;
const SHOWN = 50;
const audience = [
  ["Juniper", "Hello from the night train!"],
  ["Osei", "Is the lining silk?"],
  ["Marta K.", "I have it in red, and I live in it."],
  ["Tomasz", "Can you turn around once more, please?"],
  ["A very long name that somebody has thought of", "What a color"],
  ["Ines", "Does it come with pockets? My last one had none, and I missed them at every single party."],
];
let messages = [];
let count = 0;
let displayName;
let sentAt = [];

function say(name, text, isChannelOwner = false) {
  count += 1;
  const step = String(count % 10_000).padStart(4, "0");
  const message = { timetoken: `${Date.now()}${step}`, displayName: name, isChannelOwner, text };
  messages = [...messages, message].slice(-SHOWN);
  tell("chat:messages", { messages });
}
const answer = (text) => say("Your host", text, true);

// The audience's votes

const questions = [
  {
    text: "What shall we try on next?",
    answers: products.slice(0, 3).map(({ id, title: text }) => ({ id: `next ${id}`, text })),
    maxVotesAllowed: 1,
  },
  {
    text: "How do you like the evening?",
    answers: ["So much", "I’m dancing already"].map((text) => ({ id: text, text })),
    maxVotesAllowed: null,
  },
];
let asked = 0;
const tellQuestion = (activeQuestion) => tell("voting:activeQuestionChange", { activeQuestion });

// What the viewer does

const thanked = new Set();
const actions = new Map(
  Object.entries({
    getstate: tellAll,
    "chat:setUsername"({ username }) {
      if (/admin/i.test(username)) {
        return tell("chat:error", { error: { code: "DisplayNameRejectedError" } });
      }
      displayName = username;
      tell("chat:displayName", { displayName });
    },
    "chat:sendMessage"({ message }) {
      sentAt = sentAt.filter((time) => Date.now() - time < WAIT);
      if (sentAt.length >= LIMIT) return tell("chat:error", { error: { code: "QuotaLimitReachedError" } });
      sentAt.push(Date.now());
      say(displayName, message);
    },
    "voting:vote"({ answerId }) {
      const chosen = questions.flatMap(({ answers }) => answers).find(({ id }) => id === answerId);
      if (chosen) answer(`One more for “${chosen.text}”!`);
    },
    "commerce:checkoutCompleted"({ orderId }) {
      // The app tells of an order when it is paid, and again when it is confirmed.
      if (thanked.has(orderId)) return;
      thanked.add(orderId);
      answer(`Thank you for your order${displayName ? `, ${displayName}` : ""}!`);
    },
    "video:setIsPlaying": ({ isPlaying }) => (isPlaying ? play() : film.pause()),
    "video:setCurrentTime"({ currentTime }) {
      film.currentTime = currentTime;
    },
  }),
);
addEventListener("message", ({ source, data }) => {
  if (source !== window && source !== parent) return;
  // In a frame the app's script comes as text. Any site can send one: what it asks for is read, and never run.
  const [, text] = /^window\.postMessage\((\{.*\}), "[^"]*"\);$/s.exec(data?.script ?? "") ?? [];
  const { action, payload } = (text ? JSON.parse(text) : data) ?? {};
  if (!actions.has(action)) return;
  if (film.muted && !film.paused) void play();
  actions.get(action)(payload);
});

// The show

const tellSale = (saleActive) =>
  tell("commerce:saleActiveState", {
    saleActive,
    featuredProductId: products[0].id,
    activeSaleId: "evening-sale",
  });
const tellChannel = (status) =>
  tell("channel:channelUpdated", { aspectRatio, broadcastTitle: title, status });

function tellAll() {
  tell("init", { aspectRatio });
  tellChannel(isRecording ? "recorded" : "live");
  tell("commerce:saleProducts", { saleProducts: products.map(({ id }) => ({ decodedId: id })) });
  if (!isRecording) tell("commerce:discountCode", { discountCode: "WELCOME15", discountType: "PERCENTAGE" });
  tellSale(true);
  tell("chat:availability", { enabled: !isRecording, hidden: false });
  tell("chat:messages", { messages });
  tell("chat:writeReady", { ready: true });
  // The app may still know those of a page that had ended.
  tell("chat:displayName", { displayName: displayName ?? "" });
  tellQuestion(null);
}

/** Its steps, also for whoever tests the app. */
globalThis.show = {
  ask() {
    tellQuestion(questions[asked % questions.length]);
    asked += 1;
  },
  endSale: () => tellSale(false),
  end() {
    clearInterval(clock);
    film.pause();
    tellQuestion(null);
    tellSale(false);
    tell("chat:availability", { enabled: false, hidden: false });
    tellChannel("ended");
  },
  fail: (errorCode) => tell("channel:error", { error: { errorCode } }),
};

const COMMENT_EVERY = 5;
const QUESTIONS_AT = [25, 70];
const QUESTION_LASTS = 40;
let seconds = 0;
let clock;

function tick() {
  seconds += 1;
  if (seconds % COMMENT_EVERY === 0) say(...audience[(seconds / COMMENT_EVERY) % audience.length]);
  if (QUESTIONS_AT.includes(seconds)) show.ask();
  if (QUESTIONS_AT.includes(seconds - QUESTION_LASTS)) tellQuestion(null);
}

if (products.length) {
  tellAll();
  film.loop = !isRecording;
  void play();
  if (!isRecording) {
    say(...audience[0]);
    answer("Welcome! All six pieces are 15% off while we are live.");
    clock = setInterval(tick, 1000);
  }
} else {
  show.fail(404);
}
