/*
 * Lists the selectable pronouns in German; sets without a German equivalent keep their English
 * forms.
 */
import type {TranslationTable} from '../../types';

export const pronouns: TranslationTable['pronouns'] = {
    heHimHis: 'er / ihm / sein',
    sheHerHers: 'sie / ihr / ihre',
    theyThemTheirs: 'they / them / theirs',
    eyEmEirs: 'ey / em / eirs',
    xeXemXyrs: 'xe / xem / xyrs',
    zeHirHirs: 'ze / hir / hirs',
    useMyName: 'Bitte meinen Namen verwenden',
};
