/** By the ending of the stored pronouns. */
export const pronouns = {
    heHimHis: 'He / him / his',
    sheHerHers: 'She / her / hers',
    theyThemTheirs: 'They / them / theirs',
    eyEmEirs: 'Ey / em / eirs',
    xeXemXyrs: 'Xe / xem / xyrs',
    zeHirHirs: 'Ze / hir / hirs',
    useMyName: 'Please use my name',
};
