/*
 * Supplies the French wording for setting a custom status and for naming a vacation delegate. Most
 * entries are fixed strings, while two functions place a time or a person in a sentence. The
 * durations are keyed by the status type constants, so the stored type leads straight to its
 * label.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * These values become the keys of timePeriods; the labels don't depend on the order of the names
 * here.
 */
const {AFTER_TODAY, AFTER_WEEK, CUSTOM, NEVER, ONE_HOUR, THIRTY_MINUTES} = CONST.CUSTOM_STATUS_TYPES;

export const statusPage: TranslationTable['statusPage'] = {
    chooseLaterTime: 'Choisissez une heure plus tardive.',
    clearAfter: 'Effacer après',
    clearAfterText: 'Quand votre statut doit-il prendre fin ?',
    clearStatus: 'Effacer le statut',
    date: 'Date',
    emoji: 'Choisir un emoji',
    message: 'Message',
    status: 'Statut',
    statusText: 'Dites aux autres ce que vous faites. Votre statut s’affiche à côté de votre nom.',
    time: 'Heure',
    timePeriods: {
        [NEVER]: 'Jamais',
        [THIRTY_MINUTES]: '30 minutes',
        [ONE_HOUR]: '1 heure',
        [AFTER_TODAY]: 'Aujourd’hui',
        [AFTER_WEEK]: 'Cette semaine',
        [CUSTOM]: 'Personnalisé',
    },
    // The time is inserted as it comes, so it must already be formatted: '17:30' gives "Jusqu’à
    // 17:30".
    untilTime: ({time}) => `Jusqu’à ${time}`,
    removeVacationDelegate: 'Retirer le remplaçant',
    vacationDelegate: 'Remplaçant pendant les congés',
    vacationDelegateError: 'Une erreur est survenue lors de la mise à jour de votre remplaçant.',
    vacationDelegateHint: 'Quelqu’un qui approuve des rapports à votre place pendant votre absence.',
    vacationDelegateText: 'Cette personne agit à votre place jusqu’à ce que vous la retiriez ici.',
    vacationDelegateTitle: 'Choisir un remplaçant',
    // Works with a name or an e-mail address, because the rest of the sentence speaks of "cette
    // personne" and needs no gender.
    vacationDelegateWarning: ({nameOrEmail}) =>
        `Vous désignez ${nameOrEmail} comme remplaçant pendant vos congés, mais cette personne ne fait pas encore partie de tous vos espaces de travail. Si vous continuez, nous enverrons un e-mail aux admins de tous vos espaces de travail pour qu’ils l’ajoutent.`,
    vacationDelegateWarningTitle: 'Pas dans tous vos espaces de travail',
};
