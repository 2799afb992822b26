/*
 * Labels screen sharing and the invitation to take part in it.
 */
import type {TranslationTable} from '../../types';

export const guides: TranslationTable['guides'] = {
    screenShare: '画面共有',
    screenShareRequest: 'Ledgerra から画面共有に招待されています',
};
