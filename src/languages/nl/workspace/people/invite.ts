import type {TranslationTable} from '../../../types';

export const invite: TranslationTable['workspace']['invite'] = {
    member: 'Lid uitnodigen',
    // Parts of a sentence: who invited or removed whom, to or from which room.
    invited: 'heeft uitgenodigd:',
    removed: 'verwijderde',
    to: 'voor',
    from: 'uit',
};
