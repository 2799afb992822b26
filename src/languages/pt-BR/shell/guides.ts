/*
 * Holds the Brazilian Portuguese texts for a guide's screen sharing request.
 */
import type {TranslationTable} from '../../types';

export const guides: TranslationTable['guides'] = {
    screenShare: 'Compartilhamento de tela',
    screenShareRequest: 'A Ledgerra está convidando você para compartilhar a tela',
};
