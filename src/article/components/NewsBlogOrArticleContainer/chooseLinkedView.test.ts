import { ActionStatusEnum, OFFLINE_ERROR_CODE } from "@/core/state/actionStatuses";
import { chooseLinkedView } from "./chooseLinkedView";

const running = { hash: "", status: ActionStatusEnum.RUNNING };
const refused = { hash: "", status: ActionStatusEnum.ERROR };
const offline = { ...refused, errorCode: OFFLINE_ERROR_CODE } as const;
const none = { hasItem: false, isReady: false };
const url = "https://www.example.org/news/title-1.html";

test.each([
  ["website", { ...none, url: "https://www.example.org/partner/title-1.html" }],
  ["loader", none],
  ["loader", { ...none, blogFetch: refused, articleFetch: running }],
  ["loader", { ...none, blogFetch: offline }],
  ["offline", { ...none, blogFetch: offline, articleFetch: offline }],
  ["offline", { ...none, blogFetch: offline, articleFetch: refused, url }],
  ["nothing", { ...none, blogFetch: refused, articleFetch: refused }],
  ["website", { ...none, blogFetch: refused, articleFetch: refused, url }],
  ["loader", { hasItem: true, isReady: false, blogFetch: refused, articleFetch: running }],
  ["item", { hasItem: true, isReady: true, blogFetch: offline, articleFetch: offline }],
] as const)("%s for %j", (view, known) => {
  expect(chooseLinkedView(known)).toBe(view);
});
