import {getStringAsync, setStringAsync} from 'expo-clipboard';
import {startTimer} from '@/common/timers';
import {SECRET_KEPT_MS} from './secrets';

async function clearIfUnchanged(secret: string): Promise<void> {
    if ((await getStringAsync()) === secret) {
        await setStringAsync('');
    }
}

export const Clipboard = {
    setString: (text: string): void => void setStringAsync(text),
    /** For numbers of cards and the like: long enough to paste them. */
    setSecret: (text: string): void => {
        setStringAsync(text);
        startTimer(() => void clearIfUnchanged(text), SECRET_KEPT_MS);
    },
    canSetHtml: (): boolean => false,
    setHtml: (_html: string, _text: string): void => {},
};
