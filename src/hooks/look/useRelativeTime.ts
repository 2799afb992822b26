import {useSyncExternalStore} from 'react';
import {startInterval} from '@/common/timers';
import {useLocalize} from './useLocalize';

const MINUTE_MS = 60_000;

const watchClock = (listener: () => void) => startInterval(listener, MINUTE_MS);

/** How long ago something was. It stays true on a page that is left open. */
export function useRelativeTime(datetime: string): string {
    const {datetimeToRelative} = useLocalize();
    return useSyncExternalStore(watchClock, () => datetimeToRelative(datetime));
}
