import type {TranslationTable} from '../../types';

/** By the ending of the stored pronouns. */
export const pronouns: TranslationTable['pronouns'] = {
    heHimHis: 'Il / lui',
    sheHerHers: 'Elle / elle',
    theyThemTheirs: 'Iel / iel',
    eyEmEirs: 'Ey / em / eirs',
    xeXemXyrs: 'Xe / xem / xyrs',
    zeHirHirs: 'Ze / hir / hirs',
    useMyName: 'Utilisez mon nom',
};
