import { listInstalledPackages } from "../../../scripts/bundle/writeInstalledPackages";
import {
  describePublisher,
  getGithubLicenseUrl,
  getPackageInfo,
  listLicenses,
} from "./packageLicense";

test.each([
  ["@scope/pkg@7.21.4", { name: "@scope/pkg", version: "7.21.4" }],
  ["pkg.js@1.0.0-rc.1", { name: "pkg.js", version: "1.0.0-rc.1" }],
  ["pkg", { name: "pkg", version: undefined }],
])("%s is a name and a version", (key, info) => {
  expect(getPackageInfo(key)).toEqual(info);
});

test("an invalid package string throws", () => {
  expect(() => getPackageInfo("a b@1")).toThrow("Invalid package string: a b@1");
});

test("only a file in a repository on GitHub has an address", () => {
  const found = getGithubLicenseUrl("LICENSE", "https://github.com/owner/pkg");
  expect(found).toBe("https://raw.githubusercontent.com/owner/pkg/master/LICENSE");
  expect(getGithubLicenseUrl("LICENSE", "https://gitlab.com/owner/pkg")).toBeUndefined();
  expect(getGithubLicenseUrl(undefined, "https://github.com/owner/pkg")).toBeUndefined();
});

test.each([
  [{ publisher: "Ann", email: "ann@b.c" }, "Ann <ann@b.c>"],
  [{ email: "ann@b.c" }, "<ann@b.c>"],
  [{ publisher: "Ann" }, "Ann"],
  [{}, ""],
])("the publisher %j reads %j", (known, text) => {
  expect(describePublisher({ packageName: "pkg", ...known })).toBe(text);
});

test("the build lists what is installed for the app, and nothing of the machine it ran on", () => {
  const root = process.cwd();
  const packages = listInstalledPackages(root);
  const licenses = listLicenses(packages);
  const names = licenses.map(({ packageName }) => packageName);
  expect(names).toEqual(expect.arrayContaining(["corvane-news", "react-native", "@noble/hashes"]));
  expect(names).not.toContain("jest");
  expect(JSON.stringify(packages)).not.toContain(root);
  for (const { repository } of licenses)
    expect(repository ?? "https://").toMatch(/^https:\/\/(?!.*(\.git|#.*)$)/);
});
