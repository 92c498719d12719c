type Listener = (text: string) => void;

const listeners = new Set<Listener>();

/** Shows a short message on top of the app. It can be called from outside React. */
export function showToast(text: string): void {
  for (const listener of listeners) listener(text);
}

export function onToast(listener: Listener): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
