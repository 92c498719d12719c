/** The package describes its full build only. */
declare module "hls.js/light" {
  export { default } from "hls.js";
}
