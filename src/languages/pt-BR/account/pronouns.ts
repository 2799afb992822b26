import type {TranslationTable} from '../../types';

/** By the ending of the stored pronouns. */
export const pronouns: TranslationTable['pronouns'] = {
    heHimHis: 'Ele / dele',
    sheHerHers: 'Ela / dela',
    theyThemTheirs: 'Elu / delu',
    eyEmEirs: 'Ey / em / eirs',
    xeXemXyrs: 'Xe / xem / xyrs',
    zeHirHirs: 'Ze / hir / hirs',
    useMyName: 'Use meu nome',
};
