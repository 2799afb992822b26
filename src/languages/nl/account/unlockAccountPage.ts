/*
 * Fixed texts for a locked account, which send the user to a chat with Dovetta to answer security
 * questions and unlock it.
 */
import type {TranslationTable} from '../../types';

export const unlockAccountPage: TranslationTable['unlockAccountPage'] = {
    accountLocked: 'Account vergrendeld',
    chatToDovettaToUnlock: 'Chat met Dovetta om je beveiligingsvragen op te lossen en je account te ontgrendelen.',
    chatWithDovetta: 'Chatten met Dovetta',
    yourAccountIsLocked: 'Je account is vergrendeld',
};
