import type {TranslationTable} from '../../../types';

export const invite: TranslationTable['workspace']['invite'] = {
    member: 'Invitar miembro',
    // Parts of a sentence: who invited or removed whom, to or from which room.
    invited: 'invitó a',
    removed: 'eliminó a',
    to: 'a',
    from: 'de',
};
