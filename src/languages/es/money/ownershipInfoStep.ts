/*
 * Spanish texts for collecting the owners' names, birth dates, nationalities and shares. Questions
 * come in two sets, one addressed to the member and one about another owner. The limits 25 and 100
 * are only words here; with them, at most four owners fit, as 4 × 25 = 100.
 */
import type {TranslationTable} from '../../types';

export const ownershipInfoStep: TranslationTable['ownershipInfoStep'] = {
    error: {
        percentage: 'Introduce un porcentaje entre 25 y 100.',
        tooMuchTogether: 'Entre todos los propietarios no pueden poseer más del 100%.',
    },
    nationality: 'Nacionalidad',
    ownershipPercentage: 'Porcentaje de propiedad',
    // The percent sign is added here, so pass the bare number: 25 gives "Posee el 25%".
    percentageOwned: (percentage) => `Posee el ${percentage}%`,
    whatsTheOwnersDOB: '¿Cuál es la fecha de nacimiento del propietario?',
    whatsTheOwnersName: '¿Cuál es el nombre legal del propietario?',
    whatsTheOwnersNationality: '¿Cuál es la nacionalidad del propietario?',
    whatsTheOwnersPercentage: '¿Qué porcentaje de la empresa posee el propietario?',
    whatsYourDOB: '¿Cuál es tu fecha de nacimiento?',
    whatsYourName: '¿Cuál es tu nombre legal?',
    whatsYourNationality: '¿Cuál es tu nacionalidad?',
    whatsYourPercentage: '¿Qué porcentaje de la empresa posees?',
};
