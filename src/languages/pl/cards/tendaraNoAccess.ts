/*
 * Tells a user signed in through support that the action belongs to the account owner, naming the
 * refused command.
 */
import type {TranslationTable} from '../../types';

export const tendaraNoAccess: TranslationTable['tendaraNoAccess'] = {
    title: 'Nie tak szybko...',
    descriptionWithCommand: ({command}) =>
        `Nie masz uprawnień do wykonania tej czynności podczas logowania przez wsparcie (polecenie: ${command}). Może to zrobić tylko właściciel konta.`,
};
