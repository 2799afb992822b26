/*
 * Brazilian Portuguese wording for setting a status with an end time, and for naming a vacation
 * delegate who approves reports during an absence. The two differ in how they end: a status can
 * clear after a period, while a delegate stays until removed.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * Used below as the keys of timePeriods, so a stored period type finds its label without a switch.
 */
const {AFTER_TODAY, AFTER_WEEK, CUSTOM, NEVER, ONE_HOUR, THIRTY_MINUTES} = CONST.CUSTOM_STATUS_TYPES;

export const statusPage: TranslationTable['statusPage'] = {
    chooseLaterTime: 'Escolha um horário posterior.',
    clearAfter: 'Limpar após',
    clearAfterText: 'Quando seu status deve terminar?',
    clearStatus: 'Limpar status',
    date: 'Data',
    emoji: 'Escolher um emoji',
    message: 'Mensagem',
    status: 'Status',
    statusText: 'Conte aos outros o que você está fazendo. Aparece ao lado do seu nome.',
    time: 'Hora',
    timePeriods: {
        [NEVER]: 'Nunca',
        [THIRTY_MINUTES]: '30 minutos',
        [ONE_HOUR]: '1 hora',
        [AFTER_TODAY]: 'Hoje',
        [AFTER_WEEK]: 'Esta semana',
        [CUSTOM]: 'Personalizado',
    },
    // The time is inserted as given, so '18:00' reads 'Até 18:00'.
    untilTime: ({time}) => `Até ${time}`,
    removeVacationDelegate: 'Remover delegado de férias',
    vacationDelegate: 'Delegado de férias',
    vacationDelegateError: 'Ocorreu um erro ao atualizar seu delegado de férias.',
    vacationDelegateHint: 'Alguém que aprova relatórios por você durante sua ausência.',
    vacationDelegateText: 'Essa pessoa age por você até que você a remova aqui.',
    vacationDelegateTitle: 'Escolha um delegado de férias',
    // A warning rather than a refusal: it names the person and says what continuing sets off, an
    // email to the workspace administrators.
    vacationDelegateWarning: ({nameOrEmail}) =>
        `Você está atribuindo ${nameOrEmail} como seu delegado de férias. Eles ainda não estão em todos os seus espaços de trabalho. Se você escolher continuar, um e-mail será enviado a todos os administradores dos seus espaços de trabalho para que eles sejam adicionados.`,
    vacationDelegateWarningTitle: 'Ainda não está em todos os seus workspaces',
};
