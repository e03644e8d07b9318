import type { Page } from "@playwright/test";

/** Gives a function that lists the kinds of the tracks that the page has opened and not stopped. */
export async function watchTracks(page: Page) {
  const opened = await page.evaluateHandle(() => {
    const tracks: MediaStreamTrack[] = [];
    const open = navigator.mediaDevices.getUserMedia.bind(navigator.mediaDevices);
    navigator.mediaDevices.getUserMedia = async (wanted) => {
      const stream = await open(wanted);
      tracks.push(...stream.getTracks());
      return stream;
    };
    return tracks;
  });
  return () =>
    opened.evaluate((tracks) =>
      tracks.flatMap(({ kind, readyState }) => (readyState === "live" ? [kind] : [])).toSorted(),
    );
}

/** Gives a function that lists the periods of the repeating timers that were started since, and still run. */
export async function watchTimers(page: Page) {
  const running = await page.evaluateHandle(() => {
    const periods = new Map<number | undefined, number | undefined>();
    const [start, stop] = [window.setInterval.bind(window), window.clearInterval.bind(window)];
    Object.assign(window, {
      setInterval(run: TimerHandler, ms?: number) {
        const id = start(run, ms);
        periods.set(id, ms);
        return id;
      },
      clearInterval(id?: number) {
        periods.delete(id);
        stop(id);
      },
    });
    return periods;
  });
  return () => running.evaluate((periods) => [...periods.values()]);
}
