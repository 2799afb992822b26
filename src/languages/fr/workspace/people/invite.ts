import type {TranslationTable} from '../../../types';

export const invite: TranslationTable['workspace']['invite'] = {
    member: 'Inviter un membre',
    invited: 'a invité',
    removed: 'a retiré',
    to: 'dans',
    from: 'de',
};
