import type {TranslationTable} from '../../../types';

export const invite: TranslationTable['workspace']['invite'] = {
    member: 'Convidar membro',
    // Parts of a sentence: who invited or removed whom, to or from which room.
    invited: 'convidou',
    removed: 'removeu',
    to: 'para',
    from: 'de',
};
