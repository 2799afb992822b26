/*
 * Asks for the personal details and share of each owner, in one wording for the user and one for
 * somebody else. The limits in the errors fit together: with at least 25% each, no more than four
 * owners fit into 100%.
 */
import type {TranslationTable} from '../../types';

export const ownershipInfoStep: TranslationTable['ownershipInfoStep'] = {
    error: {
        percentage: 'Insira uma porcentagem de 25 a 100.',
        tooMuchTogether: 'Todos os proprietários juntos não podem possuir mais de 100%.',
    },
    nationality: 'Nacionalidade',
    ownershipPercentage: 'Porcentagem de participação',
    // The percent sign is added here, so 40 gives "Possui 40%".
    percentageOwned: (percentage) => `Possui ${percentage}%`,
    whatsTheOwnersDOB: 'Qual é a data de nascimento do proprietário?',
    whatsTheOwnersName: 'Qual é o nome legal do proprietário?',
    whatsTheOwnersNationality: 'Qual é a nacionalidade do proprietário?',
    whatsTheOwnersPercentage: 'Que porcentagem da empresa o proprietário possui?',
    whatsYourDOB: 'Qual é a sua data de nascimento?',
    whatsYourName: 'Qual é o seu nome legal?',
    whatsYourNationality: 'Qual é a sua nacionalidade?',
    whatsYourPercentage: 'Que porcentagem da empresa você possui?',
};
