import type {TranslationTable} from '../../../types';

export const invite: TranslationTable['workspace']['invite'] = {
    member: 'Mitglied einladen',
    invited: 'hat eingeladen:',
    removed: 'hat entfernt:',
    to: 'in',
    from: 'aus',
};
