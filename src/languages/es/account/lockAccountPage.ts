/*
 * Holds the Spanish wording for locking and unlocking an account. It spells out the consequences:
 * cards and new payments stop, reading still works, and unlocking waits for a check by the team.
 */
import type {TranslationTable} from '../../types';

export const lockAccountPage: TranslationTable['lockAccountPage'] = {
    areYouSure: '¿Seguro que quieres bloquear tu cuenta?',
    compromisedDescription:
        '¿Has notado algo raro? Bloquea tu cuenta y nadie podrá enviar ni gastar dinero con ella: las tarjetas se bloquean y no salen pagos nuevos.',
    lockAccount: 'Bloquear cuenta',
    onceLocked: 'Podrás seguir leyendo todo. Para desbloquear tu cuenta, nuestro equipo tiene que comprobar antes que es segura.',
    reportSuspiciousActivity: 'Actividad sospechosa',
    unlockAccount: 'Desbloquear cuenta',
};
