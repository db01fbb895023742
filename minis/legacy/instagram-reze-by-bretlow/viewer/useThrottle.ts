import { useActions } from "@app/minis-legacy-sdk";
