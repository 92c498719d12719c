/** For a list: tells when the reader, and not the app, begins to scroll it. */
export const onReaderScroll = (begin: () => void): object => ({
  onWheel: begin,
  onTouchMove: begin,
  onKeyDown: begin,
  // On the scroll bar.
  onMouseDown: begin,
});
