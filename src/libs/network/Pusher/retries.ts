import {startTimer} from '@/common/timers';

/** Nothing is heard meanwhile, so the first is short. Whoever may not listen is refused each time, and asks ever more seldom. */
const FIRST_PAUSE_MS = 3000;
const LONGEST_PAUSE_MS = 5 * 60_000;

type Pause = {milliseconds: number; isOver: boolean; cancel: () => void};

/** The last one of each channel that was refused. */
const pauses = new Map<string, Pause>();

/** Several may listen to a channel. All of them hear that it was refused, and it is asked for once. */
export function retryLater(channelName: string, retry: () => void): void {
    const last = pauses.get(channelName);
    if (last && !last.isOver) {
        return;
    }
    const milliseconds = last ? Math.min(2 * last.milliseconds, LONGEST_PAUSE_MS) : FIRST_PAUSE_MS;
    const end = () => {
        pause.isOver = true;
        retry();
    };
    const pause: Pause = {milliseconds, isOver: false, cancel: startTimer(end, milliseconds)};
    pauses.set(channelName, pause);
}

/** Ends the waiting and forgets the refusals, of one channel or of all. */
export function stopRetrying(channelName?: string): void {
    for (const name of channelName === undefined ? [...pauses.keys()] : [channelName]) {
        pauses.get(name)?.cancel();
        pauses.delete(name);
    }
}
