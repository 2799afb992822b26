import type {TranslationTable} from '../../../types';

export const invite: TranslationTable['workspace']['invite'] = {
    member: 'Invita membro',
    // Parts of a sentence: who invited or removed whom, to or from which room.
    invited: 'ha invitato',
    removed: 'ha rimosso',
    to: 'in',
    from: 'da',
};
