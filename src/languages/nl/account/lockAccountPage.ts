/*
 * Supplies the Dutch texts for locking an account after something suspicious. They state the
 * effects: no money can be sent or spent, everything stays readable, and unlocking waits for a
 * check by the team.
 */
import type {TranslationTable} from '../../types';

export const lockAccountPage: TranslationTable['lockAccountPage'] = {
    areYouSure: 'Weet je zeker dat je je account wilt vergrendelen?',
    compromisedDescription:
        'Is je iets vreemds opgevallen? Vergrendel je account, dan kan niemand er geld mee versturen of uitgeven: kaarten worden geblokkeerd en er gaan geen nieuwe betalingen uit.',
    lockAccount: 'Account vergrendelen',
    onceLocked: 'Je kunt alles nog lezen. Voordat je account wordt ontgrendeld, moet ons team eerst controleren of het veilig is.',
    reportSuspiciousActivity: 'Verdachte activiteit melden',
    unlockAccount: 'Account ontgrendelen',
};
