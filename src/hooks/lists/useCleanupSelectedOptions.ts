import {useEffect} from 'react';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {navigationRef} from '@/libs/Navigation';
import {NAVIGATORS} from '@/SCREENS';

/**
 * Clears the selection of a page that is left. A panel that opens over the page leaves it as it is.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function useCleanupSelectedOptions(cleanup?: () => void): void {
    const isFocused = useIsScreenFocused();
    useEffect(() => {
        const topRoute = navigationRef.isReady() ? navigationRef.getRootState()?.routes.at(-1)?.name : undefined;
        if (cleanup && !isFocused && topRoute !== NAVIGATORS.RIGHT_MODAL_NAVIGATOR) {
            cleanup();
        }
    }, [isFocused, cleanup]);
}
