/** Properties for a list: tells when the reader, and not the app, begins to scroll it. */
export const useReaderScroll = (begin: () => void): object => ({ onScrollBeginDrag: begin });
