export default { Discovery: { MinisList: { Title: "Minis" } } };
