/*
 * Supplies the Spanish text for a custom status, its expiry and the vacation delegate. Period
 * labels are keyed by the status types in CONST, so a type looks up its own label. untilTime is
 * the entry that makes a choice: it picks the article from the shape of the time string.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

const {AFTER_TODAY, AFTER_WEEK, CUSTOM, NEVER, ONE_HOUR, THIRTY_MINUTES} = CONST.CUSTOM_STATUS_TYPES;
export const statusPage: TranslationTable['statusPage'] = {
    chooseLaterTime: 'Elige una hora posterior.',
    clearAfter: 'Borrar después de',
    clearAfterText: '¿Cuándo debe terminar tu estado?',
    clearStatus: 'Borrar estado',
    date: 'Fecha',
    emoji: 'Elige un emoji',
    message: 'Mensaje',
    status: 'Estado',
    statusText: 'Cuenta a los demás qué estás haciendo. Aparece junto a tu nombre.',
    time: 'Hora',
    timePeriods: {
        [NEVER]: 'Nunca',
        [THIRTY_MINUTES]: '30 minutos',
        [ONE_HOUR]: '1 hora',
        [AFTER_TODAY]: 'Hoy',
        [AFTER_WEEK]: 'Esta semana',
        [CUSTOM]: 'Personalizado',
    },
    untilTime: ({time}) => {
        // Spanish says 'la' for one o'clock and 'las' for other hours. This test must come first:
        // a time that also fits TIME_FORMAT would otherwise read 'Hasta las'.
        if (CONST.REGEX.TIME_STARTS_01.test(time)) {
            return `Hasta la ${time}`;
        }
        if (CONST.REGEX.TIME_FORMAT.test(time)) {
            return `Hasta las ${time}`;
        }
        // A date with a time takes 'el día'. A string that fits none of the three patterns is
        // still shown as it stands, after a bare 'Hasta'.
        return CONST.REGEX.DATE_TIME_FORMAT.test(time) ? `Hasta el día ${time}` : `Hasta ${time}`;
    },
    removeVacationDelegate: 'Quitar delegado de vacaciones',
    vacationDelegate: 'Delegado de vacaciones',
    vacationDelegateError: 'Se ha producido un error al actualizar tu delegado de vacaciones.',
    vacationDelegateHint: 'Alguien que aprueba informes por ti mientras no estás.',
    vacationDelegateText: 'Actúa en tu nombre hasta que lo quites aquí.',
    vacationDelegateTitle: 'Elige un delegado de vacaciones',
    vacationDelegateWarning: ({nameOrEmail}) =>
        `Vas a nombrar a ${nameOrEmail} tu delegado de vacaciones, pero todavía no está en todos tus espacios de trabajo. Si continúas, enviaremos un correo a los administradores de todos tus espacios de trabajo para que lo añadan.`,
    vacationDelegateWarningTitle: 'No está en todos tus espacios de trabajo',
};
