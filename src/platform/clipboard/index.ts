import {setStringAsync} from 'expo-clipboard';

export const Clipboard = {
    setString: (text: string): void => void setStringAsync(text),
    canSetHtml: (): boolean => false,
    setHtml: (_html: string, _text: string): void => {},
};
