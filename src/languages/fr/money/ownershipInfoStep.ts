/*
 * Holds the French questions about a company's owners, asked either of the user or about somebody
 * else. The two sets are parallel, so a change of wording in one usually needs its twin changed
 * too. The limits of 25 and 100 are only told here, not checked.
 */
import type {TranslationTable} from '../../types';

export const ownershipInfoStep: TranslationTable['ownershipInfoStep'] = {
    error: {
        percentage: 'Veuillez saisir un pourcentage entre 25 et 100.',
        tooMuchTogether: 'Ensemble, les propriétaires ne peuvent pas détenir plus de 100 %.',
    },
    nationality: 'Nationalité',
    ownershipPercentage: 'Pourcentage détenu',
    // Adds the percent sign itself, so it takes the bare number: 40 gives « Détient 40 % ».
    percentageOwned: (percentage) => `Détient ${percentage} %`,
    whatsTheOwnersDOB: 'Quelle est la date de naissance du propriétaire ?',
    whatsTheOwnersName: 'Quel est le nom légal du propriétaire ?',
    whatsTheOwnersNationality: 'Quelle est la nationalité du propriétaire ?',
    whatsTheOwnersPercentage: 'Quel pourcentage de l’entreprise le propriétaire détient-il ?',
    whatsYourDOB: 'Quelle est votre date de naissance ?',
    whatsYourName: 'Quel est votre nom légal ?',
    whatsYourNationality: 'Quelle est votre nationalité ?',
    whatsYourPercentage: 'Quel pourcentage de l’entreprise détenez-vous ?',
};
