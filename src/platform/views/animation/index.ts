/** Whether animations of opacity and position may run outside the app's own thread. */
export const hasNativeDriver: boolean = false;
