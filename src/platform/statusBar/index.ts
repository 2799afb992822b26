import {StatusBar, type StatusBarStyle} from 'react-native';

type StatusBarAppearance = {statusBarStyle?: StatusBarStyle; backgroundColor?: string};

/** The app draws behind the bar, so only the bar's letters change: the colour behind them is the app's own. */
export function updateStatusBarAppearance({statusBarStyle}: StatusBarAppearance): void {
    if (statusBarStyle) {
        StatusBar.setBarStyle(statusBarStyle, true);
    }
}
