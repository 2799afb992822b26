/*
 * Provides the Polish wording for closing an account: the confirmation, its consequences and the
 * reasons that can hold it up. Texts that name a login, a workspace or a sum are functions the
 * caller fills in; the rest are plain strings.
 */
import type {TranslationTable} from '../../types';

export const closeAccountPage: TranslationTable['closeAccountPage'] = {
    areYouSure: 'Zamknąć konto na zawsze?',
    aboutToClose: ({login}) => `Zaraz zamkniesz konto ${login}.`,
    closeAccount: 'Zamknij konto',
    consequences: 'Tego nie można cofnąć. Utracisz swoje czaty, wydatki i przestrzenie robocze.',
    defaultContactMethod: 'Twój adres e-mail lub numer telefonu',
    enterYourDefaultContactMethod: 'Wpisz swój adres e-mail lub numer telefonu tak, jak podano powyżej.',
    offline: 'Konto można zamknąć tylko przy aktywnym połączeniu z internetem.',
    reason: 'Dlaczego odchodzisz? (opcjonalnie)',
    // The amount goes into the sentence as received, so the caller must pass it already formatted;
    // '25,00 zł' yields 'W Twoim portfelu jest jeszcze 25,00 zł.' before the advice.
    inWallet: ({amount}) => `W Twoim portfelu jest jeszcze ${amount}. Najpierw przelej te środki na konto bankowe.`,
    onlyYouRun: ({name}) => `Nikt inny nie może zarządzać przestrzenią ${name}. Najpierw wyznacz tam innego administratora lub usuń przestrzeń.`,
    owedByYou: ({amount}) => `Masz jeszcze do zapłaty ${amount}.`,
    owedToYou: ({amount}) => `Nie otrzymano jeszcze należnych Ci ${amount}.`,
    unpaidBill: ({amount}) => `Masz jeszcze do zapłaty ${amount} za subskrypcję.`,
    waitingForYou: ({amount}) => `Czeka na Ciebie ${amount}. Aby otrzymać te środki, najpierw dodaj konto bankowe lub włącz portfel.`,
};
