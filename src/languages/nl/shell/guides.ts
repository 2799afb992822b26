/*
 * Dutch texts for a screen share and the invitation to it.
 */
import type {TranslationTable} from '../../types';

export const guides: TranslationTable['guides'] = {
    screenShare: 'Schermdeling',
    screenShareRequest: 'Ledgerra nodigt je uit voor een schermdeling',
};
