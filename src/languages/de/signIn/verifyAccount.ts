/*
 * German texts that ask the user to confirm an account with a magic code.
 */
import type {TranslationTable} from '../../types';

export const verifyAccount: TranslationTable['verifyAccount'] = {
    title: 'Bestätige dein Konto',
    description: 'Bevor es weitergeht, bestätige bitte, dass dieses Konto dir gehört.',
    // `login` needs no other name here, since the table is called `verifyAccount`.
    codeSent: ({login}) => `Gib den Magic-Code ein, den wir an ${login} gesendet haben. Er sollte in ein bis zwei Minuten ankommen.`,
};
