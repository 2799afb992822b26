import type {ReactNode} from 'react';
import {KeyboardProvider} from '@/platform/keyboardMotion';

/** Follows the soft keyboard frame by frame. The app draws behind both of the system's bars. */
export function KeyboardProviderWrapper({children}: {children: ReactNode}) {
    return (
        <KeyboardProvider statusBarTranslucent navigationBarTranslucent>
            {children}
        </KeyboardProvider>
    );
}
