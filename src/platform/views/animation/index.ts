/** Whether opacity and transform animations can run off the JavaScript thread. */
export const hasNativeDriver: boolean = false;
