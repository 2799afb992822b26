import type {PropsWithChildren} from 'react';
import {View} from 'react-native';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {StyleVariables} from '@/styles';

/** Leaves room for the tab bar of the wide layout, for areas without a sidebar of their own. */
export function TabBarSpacerWrapper({children}: PropsWithChildren) {
    const styles = useThemeStyles();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    return <View style={[styles.flex1, {marginLeft: shouldUseNarrowLayout ? 0 : StyleVariables.navigationTabBarSize}]}>{children}</View>;
}
