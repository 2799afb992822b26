/*
 * Simplified Chinese text for a screen sharing session and its request.
 */
import type {TranslationTable} from '../../types';

export const guides: TranslationTable['guides'] = {
    screenShare: '屏幕共享',
    screenShareRequest: 'Ledgerra 正在邀请你进行屏幕共享',
};
