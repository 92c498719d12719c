import { createHash } from "node:crypto";
import type { FastifyInstance } from "fastify";
import { createServices } from "./server.ts";

const RETURN_TO = "http://localhost:4100/";
const VERIFIER = "a verifier that only this device knows";
const CHALLENGE = createHash("sha256").update(VERIFIER).digest("base64url");

let app: FastifyInstance;
let origin: string;
beforeAll(async () => {
  app = await createServices({ brand: "vanta", port: 0 });
  origin = app.listeningOrigin;
});
afterEach(() => send("POST", "/control/reset"));
afterAll(() => app.close());

async function send(
  method: string,
  url: string,
  { token, json, form }: { token?: string; json?: unknown; form?: Record<string, string> } = {},
) {
  const answer = await fetch(origin + url, {
    method,
    redirect: "manual",
    headers: {
      ...(token && { authorization: `Bearer ${token}` }),
      ...(json !== undefined && { "content-type": "application/json" }),
    },
    body: form ? new URLSearchParams(form) : JSON.stringify(json),
  });
  const body = await answer.text();
  return {
    status: answer.status,
    header: (name: string) => answer.headers.get(name) ?? "",
    body,
    json: () => JSON.parse(body),
  };
}

const get = (url: string, token?: string) => send("GET", url, { token });
const postForm = (url: string, form: Record<string, string>) => send("POST", url, { form });

async function clientToken(): Promise<string> {
  const answer = await postForm("/api//oktaproxy/oauth/token", {
    grant_type: "client_credentials",
    client_id: "app",
    client_secret: "secret",
    audience: "content-api",
  });
  return answer.json().access_token;
}

const authorize = (change: Record<string, string> = {}) =>
  `/authorize?${new URLSearchParams({
    response_type: "code",
    client_id: "app",
    redirect_uri: RETURN_TO,
    state: "xyz",
    code_challenge: CHALLENGE,
    code_challenge_method: "S256",
    ...change,
  })}`;

async function logIn(email = "noor@example.org", password = "haven-1001") {
  const answer = await postForm(authorize(), { action: "login", email, password });
  return new URL(answer.header("location")).searchParams;
}

const exchange = (code: string, change: Record<string, string> = {}) =>
  postForm("/oauth/token", {
    grant_type: "authorization_code",
    client_id: "app",
    redirect_uri: RETURN_TO,
    code,
    code_verifier: VERIFIER,
    ...change,
  });

async function readerTokens(...account: [string?, string?]) {
  const code = (await logIn(...account)).get("code") ?? "";
  return (await exchange(code)).json();
}

describe("login", () => {
  test("exchanges the code for tokens that read the account and can be refreshed", async () => {
    expect((await get(authorize())).body).toContain("noor@example.org");
    const query = await logIn();
    expect(query.get("state")).toBe("xyz");

    const tokens = (await exchange(query.get("code") ?? "")).json();
    const user = (await get("/api/user/current", tokens.access_token)).json();
    expect(user).toMatchObject({ urn: "urn:user:1001", email: "noor@example.org" });
    expect((await get("/userinfo", tokens.access_token)).json().sub).toBe("urn:user:1001");

    const renewed = await postForm("/oauth/token", {
      grant_type: "refresh_token",
      client_id: "app",
      refresh_token: tokens.refresh_token,
    });
    expect(renewed.json().access_token).not.toBe(tokens.access_token);
  });

  test("a code works once, and only for the client that requested it", async () => {
    const code = (await logIn()).get("code") ?? "";
    expect((await exchange(code, { code_verifier: "guessed" })).status).toBe(403);
    expect((await exchange(code, { client_id: "stranger" })).status).toBe(403);
    expect((await exchange(code, { redirect_uri: "http://localhost/x" })).status).toBe(403);
    expect((await exchange(code)).status).toBe(200);
    expect((await exchange(code)).status).toBe(403);
  });

  test("a wrong password stays on the page, a cancelled login says so", async () => {
    const wrong = { action: "login", email: "noor@example.org", password: "x" };
    expect((await postForm(authorize(), wrong)).status).toBe(401);
    const back = (await postForm(authorize(), { action: "cancel" })).header("location");
    expect(new URL(back).searchParams.get("error")).toBe("access_denied");
  });

  test.each([
    ["a stranger's address", { redirect_uri: "https://example.com/" }],
    ["an address that runs script", { redirect_uri: "javascript:alert(1)" }],
    ["no proof", { code_challenge: "" }],
    ["no state", { state: "" }],
  ])("is refused with %s", async (_name, change) => {
    expect((await get(authorize(change))).status).toBe(400);
  });

  test("a logout only returns to the app", async () => {
    const back = await get(`/v2/logout?returnTo=${encodeURIComponent(RETURN_TO)}`);
    expect(back.header("location")).toBe(RETURN_TO);
    expect((await get("/v2/logout?returnTo=https://example.com/")).status).toBe(400);
    const scheme = "com.app.auth0://localhost/ios/com.app/callback";
    expect((await get(`/v2/logout?returnTo=${scheme}`)).header("location")).toBe(scheme);
  });
});

describe("tokens", () => {
  test("give access to the content API according to their kind", async () => {
    const client = await clientToken();
    expect((await get("/api/app/vanta-lumeo/configuration")).status).toBe(401);
    expect((await get("/api/app/vanta-lumeo/configuration", "made.up")).status).toBe(401);
    expect((await get("/api/app/vanta-lumeo/configuration", client)).status).toBe(200);
    expect((await get("/api/user/current", client)).status).toBe(401);
    const { refresh_token } = await readerTokens();
    expect((await get("/api/user/current", refresh_token)).status).toBe(401);
  });

  test("expire when a test revokes them or their lifetime ends", async () => {
    const old = await clientToken();
    await send("POST", "/control/expire-tokens");
    expect((await get("/api/app/vanta-lumeo/configuration", old)).status).toBe(401);
    const fresh = await clientToken();
    expect((await get("/api/app/vanta-lumeo/configuration", fresh)).status).toBe(200);

    await send("PUT", "/control/options", { json: { tokenLifetime: 0 } });
    const stillborn = await clientToken();
    expect((await get("/api/app/vanta-lumeo/configuration", stillborn)).status).toBe(401);
  });
});

test("every reader has their own bookmarks, newest first, in pages", async () => {
  const noor = (await readerTokens()).access_token;
  const louis = (await readerTokens("louis@example.org", "jardin-1002")).access_token;
  const mark = (method: "POST" | "DELETE", urn: string) =>
    send(method, "/api/user/current/bookmark", { token: noor, json: { urn } });
  for (const id of [1, 2, 3]) await mark("POST", `urn:article:${id}`);
  await mark("POST", "urn:article:1");
  await mark("DELETE", "urn:article:2");
  const page = async (number: number, token: string) => {
    const answer = await get(`/api/user/current/bookmark?page=${number}&size=1`, token);
    return answer.json().bookmarks.map(({ urn }: { urn: string }) => urn);
  };
  expect(await page(0, noor)).toEqual(["urn:article:1"]);
  expect(await page(1, noor)).toEqual(["urn:article:3"]);
  expect(await page(2, noor)).toEqual([]);
  expect(await page(0, louis)).toEqual([]);
  expect((await mark("POST", "article 4")).status).toBe(400);
});

describe("control", () => {
  const order = (json: unknown) => send("PUT", "/control/switches", { json });

  test("a switch overrides matching responses the given number of times", async () => {
    const token = await clientToken();
    await order([{ match: "/labels", method: "get", status: 503, times: 2 }]);
    const statuses: number[] = [];
    for (let time = 0; time < 3; time += 1)
      statuses.push((await get("/api/app/vanta-lumeo/labels?lang=nl-BE", token)).status);
    expect(statuses).toEqual([503, 503, 200]);
  });

  test("a switch can match the end of a path, delay a response or withhold it", async () => {
    const { access_token } = await readerTokens();
    await order([{ match: "user/current$", status: 500 }]);
    expect((await get("/api/user/current", access_token)).status).toBe(500);
    expect((await get("/api/user/current/subscription", access_token)).status).toBe(200);

    await order([{ match: "/api/", delay: 60 }]);
    const start = performance.now();
    expect((await get("/api/user/current", access_token)).status).toBe(200);
    expect(performance.now() - start).toBeGreaterThan(50);

    await order([{ match: "/api/", silent: true }]);
    const waited = new Promise((resolve) => setTimeout(resolve, 80, "nothing"));
    expect(await Promise.race([get("/api/user/current", access_token), waited])).toBe("nothing");
  });

  test.each([
    ["no list", { match: "x" }],
    ["no match", [{ status: 500 }]],
    ["a slip of the pen", [{ match: "x", state: 500 }]],
    ["an impossible status", [{ match: "x", status: 99 }]],
    ["a negative delay", [{ match: "x", delay: -1 }]],
  ])("a control request with %s is rejected", async (_name, payload) => {
    expect((await order(payload)).status).toBe(400);
  });

  test("the log records each request with its body and status", async () => {
    await send("POST", "/collector?v=1", { json: { event: "view" } });
    const [entry] = (await get("/control/requests")).json();
    expect(entry).toMatchObject({
      method: "POST",
      path: "/collector",
      query: { v: "1" },
      body: { event: "view" },
      status: 204,
    });
    expect((await get("/control/events")).json()).toEqual([{ event: "view" }]);
    await send("DELETE", "/control/requests");
    expect((await get("/control/requests")).json()).toEqual([]);
  });
});

test("a page that names no icon causes no error in the browser", async () => {
  expect(await get("/favicon.ico")).toMatchObject({ status: 204, body: "" });
});

test("browsers on another origin may send the headers of the app", async () => {
  const answer = await send("OPTIONS", "/api/user/current");
  expect(answer.status).toBe(204);
  for (const header of ["Authorization", "X-UDID", "X-Fe-Client-Id", "network_debug"])
    expect(answer.header("access-control-allow-headers")).toContain(header);
});

test.each([
  ["/images/harbour/12?v=1&ratio=16/9&width=640", 200],
  ["/images/hologram/12?v=1", 404],
  ["/images/harbour/12?v=1&ratio=wide", 400],
  ["/images/harbour/12?v=1&width=99999", 400],
  ["/charts/chart/cached?layout=app-dark-mode&startdate=2w&width=300&height=150&issue=1", 400],
  ["/push/preference-centers/nobody", 404],
  ["/embeds?url=https://example.org/somebody", 400],
  ["/website/subscribe", 200],
  ["/website/nowhere", 404],
  ["/epaper/covers/199901011", 404],
  ["/nowhere", 404],
])("%s answers %i", async (url, status) => {
  expect((await get(url)).status).toBe(status);
});

test.each([
  ["/api/issuevalue", 400],
  ["/api/issuevalue?stockmarketgroup=urn:stockmarketgroup:99", 404],
  ["/api/issue/detail/urn:issue:99999", 404],
  ["/api/content/search/keyword?value=a&issueSize=many", 400],
  ["/api/content/feed/article?size=-1", 400],
  ["/api/content/feed/article?updatedAfter=yesterday", 400],
  ["/api/content/article/urn:article:1", 404],
  ["/api/app/vanta-lumeo/portfolio/urn:portfolio:1?page=last", 400],
  ["/api/user/current/bookmark?page=1.5", 400],
  ["/search/vanta/services/search/article?q=haven&page=-1", 400],
])("%s is refused with %i", async (url, status) => {
  const { access_token } = await readerTokens();
  const answer = await get(url, access_token);
  expect(answer.status).toBe(status);
  expect(answer.json().error ?? answer.json().message).toEqual(expect.any(String));
});

test("an image has the requested size", async () => {
  const answer = await fetch(`${origin}/images/market/7?v=1&ratio=16/9&width=640`);
  const png = Buffer.from(await answer.arrayBuffer());
  // A PNG stores its width and height at bytes 16 and 20.
  expect([png.readUInt32BE(16), png.readUInt32BE(20)]).toEqual([640, 360]);
});

describe("the print edition", () => {
  const vendor = "/epaper/api/sdk/customer/vanta-paper";

  test("lists packages for its token, and serves their publications to subscribers", async () => {
    const [{ token }] = (await get(`${vendor}/regionaleditiontoken`)).json().tokens;
    const { contentPackages } = (await get(`${vendor}/edition/${token}/contentpackage`)).json();
    const dates = contentPackages.map((each: { publicationDate: string }) => each.publicationDate);
    expect(dates).toEqual([...dates].sort().reverse());

    const { id } = contentPackages[0];
    const { publications } = (await get(`${vendor}/contentpackage/${id}/publication`)).json();
    const address = new URL(publications[0].url).pathname;
    const { access_token } = await readerTokens();
    expect((await get(address, access_token)).body).toContain("<article>");
    expect((await get(address)).status).toBe(401);
    const other = await readerTokens("louis@example.org", "jardin-1002");
    expect((await get(address, other.access_token)).status).toBe(403);
  });
});

test("only the website accepts the app's login cookie", async () => {
  const { access_token } = await readerTokens();
  const cookie = `a=b; Authorization=${btoa(JSON.stringify({ access_token }))}`;
  const visit = (path: string) => fetch(origin + path, { headers: { cookie } });
  expect(await (await visit("/website/account/profile")).text()).toContain("Noor Lambrecht");
  expect((await get("/website/account/profile")).body).not.toContain("Noor");
  expect((await visit("/api/user/current")).status).toBe(401);
});
