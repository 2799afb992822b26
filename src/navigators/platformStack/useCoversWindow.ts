import {useState} from 'react';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';

/**
 * Whether a panel covers the window, as on the narrow layout. One that was opened there goes on doing so when the phone is turned:
 * the system has drawn it as an ordinary page, and what lies beneath such a page can't be brought back into sight.
 */
export function useCoversWindow(): boolean {
    const {isSmallScreenWidth} = useResponsiveLayout();
    const [isOrdinaryPage] = useState(isSmallScreenWidth);
    return isSmallScreenWidth || isOrdinaryPage;
}
