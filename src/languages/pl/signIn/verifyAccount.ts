/*
 * Polish texts asking users to confirm their account with a magic code sent to their login.
 */
import type {TranslationTable} from '../../types';

export const verifyAccount: TranslationTable['verifyAccount'] = {
    title: 'Potwierdź swoje konto',
    description: 'Zanim przejdziesz dalej, potwierdź, że to Twoje konto.',
    codeSent: ({login}) => `Wprowadź magiczny kod, który wysłaliśmy na ${login}. Powinien dotrzeć w ciągu minuty lub dwóch.`,
};
