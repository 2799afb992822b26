import type {PropsWithChildren} from 'react';
import {View} from 'react-native';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

/** Lets a screen reader go straight to the pages, past the tab bar beside them. */
export function RootContentWrapper({children}: PropsWithChildren) {
    const styles = useThemeStyles();
    return (
        <View role="main" style={styles.flex1}>
            {children}
        </View>
    );
}
