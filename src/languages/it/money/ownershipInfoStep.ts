/*
 * Supplies the Italian texts for asking about a company's owners, with one set of questions for
 * the user and one for another owner. The error texts state the limits, 25 to 100 for one owner
 * and 100 for all together, but nothing here checks them.
 */
import type {TranslationTable} from '../../types';

export const ownershipInfoStep: TranslationTable['ownershipInfoStep'] = {
    error: {
        percentage: 'Inserisci una percentuale da 25 a 100.',
        tooMuchTogether: 'Tutti i proprietari insieme non possono possedere più del 100%.',
    },
    nationality: 'Nazionalità',
    ownershipPercentage: 'Quota di proprietà',
    // The percent sign is added here, so pass the bare figure: 40 gives "Possiede il 40%".
    percentageOwned: (percentage) => `Possiede il ${percentage}%`,
    whatsTheOwnersDOB: 'Qual è la data di nascita del proprietario?',
    whatsTheOwnersName: 'Qual è il nome legale del proprietario?',
    whatsTheOwnersNationality: 'Qual è la nazionalità del proprietario?',
    whatsTheOwnersPercentage: "Quale percentuale dell'azienda possiede il proprietario?",
    whatsYourDOB: 'Qual è la tua data di nascita?',
    whatsYourName: 'Qual è il tuo nome legale?',
    whatsYourNationality: 'Qual è la tua nazionalità?',
    whatsYourPercentage: "Quale percentuale dell'azienda possiedi?",
};
