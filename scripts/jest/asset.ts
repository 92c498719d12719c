/** Jest uses this string in place of an imported font file, of which the code needs only a URL. */
export default "asset";
