/*
 * German wording for an owner's name, birth date, nationality and share, in one version about
 * another person and one addressing the user. The errors state two limits, a share of 25 to 100
 * and a total of at most 100 percent; no check is made here.
 */
import type {TranslationTable} from '../../types';

export const ownershipInfoStep: TranslationTable['ownershipInfoStep'] = {
    error: {
        percentage: 'Bitte gib einen Prozentsatz von 25 bis 100 ein.',
        tooMuchTogether: 'Alle Anteile zusammen können nicht mehr als 100 % ergeben.',
    },
    nationality: 'Staatsangehörigkeit',
    ownershipPercentage: 'Anteil in Prozent',
    // Expects a value on the percent scale: 25 gives "Besitzt 25 %", while 0.25 would be printed
    // as it is.
    percentageOwned: (percentage) => `Besitzt ${percentage} %`,
    whatsTheOwnersDOB: 'Wann ist die Person geboren?',
    whatsTheOwnersName: 'Wie lautet der amtliche Name der Person?',
    whatsTheOwnersNationality: 'Welche Staatsangehörigkeit hat die Person?',
    whatsTheOwnersPercentage: 'Wie viel Prozent des Unternehmens gehören der Person?',
    whatsYourDOB: 'Wann bist du geboren?',
    whatsYourName: 'Wie lautet dein amtlicher Name?',
    whatsYourNationality: 'Welche Staatsangehörigkeit hast du?',
    whatsYourPercentage: 'Wie viel Prozent des Unternehmens gehören dir?',
};
