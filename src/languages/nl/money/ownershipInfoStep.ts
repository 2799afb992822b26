/*
 * Dutch wording for questions about the owners of a company, asked in two voices: to the reader as
 * an owner, and about another owner.
 */
import type {TranslationTable} from '../../types';

export const ownershipInfoStep: TranslationTable['ownershipInfoStep'] = {
    error: {
        percentage: 'Voer een percentage in van 25 tot 100.',
        tooMuchTogether: 'Alle eigenaren samen kunnen niet meer dan 100% bezitten.',
    },
    nationality: 'Nationaliteit',
    ownershipPercentage: 'Eigendomspercentage',
    // Adds the percent sign itself, so the argument is the bare number: 25 gives "Bezit 25%". The
    // range of 25 to 100 is stated in the error text above but not checked here.
    percentageOwned: (percentage) => `Bezit ${percentage}%`,
    whatsTheOwnersDOB: 'Wat is de geboortedatum van de eigenaar?',
    whatsTheOwnersName: 'Wat is de officiële naam van de eigenaar?',
    whatsTheOwnersNationality: 'Wat is de nationaliteit van de eigenaar?',
    whatsTheOwnersPercentage: 'Welk percentage van het bedrijf bezit de eigenaar?',
    whatsYourDOB: 'Wat is je geboortedatum?',
    whatsYourName: 'Wat is je officiële naam?',
    whatsYourNationality: 'Wat is je nationaliteit?',
    whatsYourPercentage: 'Welk percentage van het bedrijf bezit je?',
};
