/** Asks readers now and then whether they like the app; it does not yet. */
export const FeedbackContainer = () => null;
