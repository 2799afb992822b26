import type {TranslationTable} from '../../../types';

export const invite: TranslationTable['workspace']['invite'] = {
    member: 'Zaproś członka',

    invited: 'zaproszono',
    removed: 'usunięto',
    to: 'do',
    from: 'z',
};
