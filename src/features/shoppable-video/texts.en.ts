export default {
  ShoppableVideo: {
    Play: "Play video",
    Pause: "Pause video",
    Mute: "Turn sound off",
    Unmute: "Turn sound on",
    Menu: "More about %{name}",
  },
};
