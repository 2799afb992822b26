import {useSyncExternalStore} from 'react';
import {screenReaderStatus} from '@/platform/screenReader';

export function useScreenReaderStatus(): boolean {
    return useSyncExternalStore(screenReaderStatus.subscribe, screenReaderStatus.isActive, screenReaderStatus.isActive);
}
