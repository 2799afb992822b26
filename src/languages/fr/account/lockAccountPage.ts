/*
 * French texts for locking one's own account after noticing something odd. They make promises
 * about blocked cards, stopped payments, continued reading and a check before unlocking, so they
 * have to change whenever that behaviour does.
 */
import type {TranslationTable} from '../../types';

export const lockAccountPage: TranslationTable['lockAccountPage'] = {
    areYouSure: 'Voulez-vous vraiment verrouiller votre compte ?',
    compromisedDescription:
        'Vous avez remarqué quelque chose d’anormal ? Verrouillez votre compte, et plus personne ne pourra envoyer ni dépenser d’argent avec : les cartes sont bloquées et aucun nouveau paiement ne part.',
    lockAccount: 'Verrouiller le compte',
    onceLocked: 'Vous pourrez toujours tout lire. Pour déverrouiller votre compte, notre équipe doit d’abord vérifier qu’il est sûr.',
    reportSuspiciousActivity: 'Signaler une activité suspecte',
    unlockAccount: 'Déverrouiller le compte',
};
