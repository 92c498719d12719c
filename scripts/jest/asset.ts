/** Stands for a file whose address is all that the code wants. */
export default "asset";
