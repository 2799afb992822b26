import type {TranslationTable} from '../../types';

/** By the ending of the stored pronouns. */
export const pronouns: TranslationTable['pronouns'] = {
    heHimHis: 'Hij / hem / zijn',
    sheHerHers: 'Zij / haar / haar',
    theyThemTheirs: 'Die / hen / hun',
    eyEmEirs: 'Ey / em / eirs',
    xeXemXyrs: 'Xe / xem / xyrs',
    zeHirHirs: 'Ze / hir / hirs',
    useMyName: 'Gebruik mijn naam',
};
