/** Does nothing on iOS and Android, where the app holds all its code. */
export const reloadPage = async (): Promise<boolean> => false;
