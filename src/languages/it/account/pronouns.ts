import type {TranslationTable} from '../../types';

/** By the ending of the stored pronouns. */
export const pronouns: TranslationTable['pronouns'] = {
    heHimHis: 'Lui / suo',
    sheHerHers: 'Lei / sua',
    theyThemTheirs: 'Loro',
    eyEmEirs: 'Ey / em / eirs',
    xeXemXyrs: 'Xe / xem / xyrs',
    zeHirHirs: 'Ze / hir / hirs',
    useMyName: 'Usa il mio nome',
};
