/** Returns list props that call `begin` when the reader, not the app, starts scrolling. */
export const useReaderScroll = (begin: () => void): object => ({ onScrollBeginDrag: begin });
