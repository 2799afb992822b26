import {StyleVariables} from '@/styles/StyleVariables';

/** Whether the phone layout is in use, for code outside components. Components use `useResponsiveLayout`. */
export function getIsNarrowLayout(): boolean {
    return typeof window !== 'undefined' && window.innerWidth <= StyleVariables.mobileResponsiveWidthBreakpoint;
}
