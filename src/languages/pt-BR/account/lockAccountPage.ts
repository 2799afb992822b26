/*
 * Brazilian Portuguese wording for locking an account that may be compromised. It tells the user
 * beforehand that reading stays possible and that unlocking needs a check by the support team.
 */
import type {TranslationTable} from '../../types';

export const lockAccountPage: TranslationTable['lockAccountPage'] = {
    areYouSure: 'Tem certeza de que deseja bloquear sua conta?',
    compromisedDescription:
        'Notou algo estranho? Bloqueie sua conta, e ninguém poderá enviar nem gastar dinheiro com ela: os cartões são bloqueados e nenhum novo pagamento sai.',
    lockAccount: 'Bloquear conta',
    onceLocked: 'Você ainda pode ler tudo. Para desbloquear sua conta, nossa equipe precisa antes verificar se é seguro.',
    reportSuspiciousActivity: 'Denunciar atividade suspeita',
    unlockAccount: 'Desbloquear conta',
};
