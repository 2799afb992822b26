import type {ShareTempFile} from '@/types';

/** Nothing is shared into a web page. */
export const ShareIntakeModule = {
    processFiles: (callback: (items: ShareTempFile[]) => void): void => callback([]),
    addShareListener: (_listener: () => void) => () => {},
};
