import {useSyncExternalStore} from 'react';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {Visibility} from '@/platform/visibility';

export function getIsReportFullyVisible(isFocused: boolean): boolean {
    return Visibility.isVisible() && isFocused;
}

/** Whether the person really sees the report: its window is in sight and no page lies over it. */
export function useIsReportFullyVisible(): boolean {
    const isFocused = useIsScreenFocused();
    return useSyncExternalStore(Visibility.onVisibilityChange, () => getIsReportFullyVisible(isFocused));
}
