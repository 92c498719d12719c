import "fake-indexeddb/auto";
import { epaper } from ".";

test("removing all editions closes the open one and aborts downloads", async () => {
  let arrive = () => {};
  globalThis.fetch = ((_address, { signal }: RequestInit) =>
    new Promise((resolve, reject) => {
      arrive = () =>
        resolve({
          ok: true,
          headers: new Headers(),
          text: async () => "<article>News</article>",
        } as never);
      signal?.addEventListener("abort", reject);
    })) as typeof fetch;
  const progress = jest.fn();
  const status = jest.fn();
  epaper.addDownloadProgressListener(progress);
  epaper.addDownloadPublicationListener(status);

  const closeViewer = epaper.reader.subscribe(() => {});
  await epaper.openPublication(1, 2);
  expect(epaper.reader.getOpened()).toBeDefined();
  await epaper.removeAll();
  expect(epaper.reader.getOpened()).toBeUndefined();
  arrive();
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(await epaper.isPublicationDownloaded(1, 2)).toBe(false);
  expect(progress.mock.calls).toEqual([[{ publicationId: 2, progress: undefined }]]);
  expect(status).not.toHaveBeenCalled();

  closeViewer();
  await epaper.openPublication(1, 2);
  expect(epaper.reader.getOpened()).toBeUndefined();
});

test("removing an edition notifies the listeners", async () => {
  globalThis.fetch = (async () => ({
    ok: true,
    headers: new Headers(),
    text: async () => "<article>News</article>",
  })) as unknown as typeof fetch;
  const ended = new Promise((resolve) => epaper.addDownloadPublicationListener(resolve));
  epaper.downloadPublication(1, 3);
  await ended;
  const progress = jest.fn();
  epaper.addDownloadProgressListener(progress);
  await epaper.removeAll();
  expect(progress).toHaveBeenCalledWith({ publicationId: 3 });
});
