/*
 * Dutch texts asking users to confirm that an account is theirs with a code sent to their login.
 */
import type {TranslationTable} from '../../types';

export const verifyAccount: TranslationTable['verifyAccount'] = {
    title: 'Bevestig je account',
    description: 'Bevestig dat dit account van jou is voordat je verdergaat.',
    // Tells users where to look, so pass the login the code was sent to.
    codeSent: ({login}) => `Voer de magische code in die we naar ${login} hebben gestuurd. Die komt binnen een minuut of twee aan.`,
};
