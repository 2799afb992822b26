import {softKeyboard} from '@/platform/softKeyboard';

/** Some keyboards never report that they have gone. */
const LATEST_END_MS = 500;

/** Puts the on-screen keyboard away. Settles once it has gone, at once when there is none. */
function dismiss(): Promise<void> {
    if (!softKeyboard.isVisible()) {
        softKeyboard.dismiss();
        return Promise.resolve();
    }
    return new Promise((resolve) => {
        const finish = () => {
            clearTimeout(timer);
            stopListening();
            resolve();
        };
        const timer = setTimeout(finish, LATEST_END_MS);
        const stopListening = softKeyboard.subscribe((height) => {
            if (height === 0) {
                finish();
            }
        });
        softKeyboard.dismiss();
    });
}

export const KeyboardUtils = {dismiss};
