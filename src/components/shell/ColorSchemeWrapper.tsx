import {type ReactNode, useEffect} from 'react';
import {View} from 'react-native';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {applyColorScheme} from '@/platform/colorScheme';

/** Tells the system which theme is on, so that its own parts (scroll bars, date fields, keyboards) follow. */
export function ColorSchemeWrapper({children}: {children: ReactNode}) {
    const {statusBarStyle, appBG} = useTheme();
    const styles = useThemeStyles();

    useEffect(() => applyColorScheme(statusBarStyle === 'light-content' ? 'dark' : 'light', appBG), [statusBarStyle, appBG]);

    return <View style={[styles.flex1, styles.appBG]}>{children}</View>;
}
