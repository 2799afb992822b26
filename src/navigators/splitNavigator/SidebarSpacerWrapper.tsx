import type {PropsWithChildren} from 'react';
import {View} from 'react-native';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

/** Leaves room for the tab bar and the sidebar on the left of the wide layout. */
export function SidebarSpacerWrapper({children}: PropsWithChildren) {
    const styles = useThemeStyles();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    return <View style={styles.rootNavigatorContainerStyles(shouldUseNarrowLayout)}>{children}</View>;
}
