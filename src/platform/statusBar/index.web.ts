import type {StatusBarStyle} from 'react-native';

type StatusBarAppearance = {statusBarStyle?: StatusBarStyle; backgroundColor?: string};

/** Browsers on phones paint their own bar in the page's theme colour and choose the letters by it. */
export function updateStatusBarAppearance({backgroundColor}: StatusBarAppearance): void {
    if (backgroundColor) {
        document.querySelector('meta[name="theme-color"]')?.setAttribute('content', backgroundColor);
    }
}
