import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';

/** Whether a panel covers the window, as on the narrow layout. */
export function useCoversWindow(): boolean {
    return useResponsiveLayout().isSmallScreenWidth;
}
