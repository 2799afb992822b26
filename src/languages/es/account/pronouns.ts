import type {TranslationTable} from '../../types';

/** By the ending of the stored pronouns. Those without a Spanish form are shown as people write them. */
export const pronouns: TranslationTable['pronouns'] = {
    heHimHis: 'Él',
    sheHerHers: 'Ella',
    theyThemTheirs: 'Elle',
    eyEmEirs: 'Ey / em / eirs',
    xeXemXyrs: 'Xe / xem / xyrs',
    zeHirHirs: 'Ze / hir / hirs',
    useMyName: 'Usa mi nombre, por favor',
};
