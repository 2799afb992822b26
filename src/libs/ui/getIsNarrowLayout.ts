import {Dimensions} from 'react-native';
import {StyleVariables} from '@/styles/StyleVariables';

/** Whether the phone layout is in use, for code outside components. Components use `useResponsiveLayout`. */
export function getIsNarrowLayout(): boolean {
    return Dimensions.get('window').width <= StyleVariables.mobileResponsiveWidthBreakpoint;
}
