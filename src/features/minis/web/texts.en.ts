export default {
  MinisPlatform: {
    Permissions: {
      Allow: "Allow",
      Refuse: "Don’t allow",
      Title: "%{name} would like to use",
      fullNames: { camera: "Camera", microphone: "Microphone", motion: "Motion" },
    },
  },
};
