export const onReaderScroll = (begin: () => void) => ({ onScrollBeginDrag: begin });
