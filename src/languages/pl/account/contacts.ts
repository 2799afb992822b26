/*
 * Gives the Polish texts for listing, adding, verifying and removing contact methods and for
 * choosing the default one. Failures of these requests have their own nested group, separate from
 * the prompts. Messages that mention an address take it as a named parameter; the help text also
 * goes through the html tag, since it mixes markup with a parameter.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const contacts: TranslationTable['contacts'] = {
    contactMethod: 'Metoda kontaktu',
    contactMethods: 'Metody kontaktu',
    enterMagicCode: ({contactMethod}) => `Wprowadź magiczny kod wysłany na ${contactMethod}. Powinien dotrzeć w ciągu minuty lub dwóch.`,
    // Two addresses play different parts: contactMethod is the one being added, login is where the
    // code was sent. Swapping them would point the user to the wrong inbox.
    enterOwnMagicCode: ({contactMethod, login}) => `Aby dodać ${contactMethod}, wprowadź magiczny kod, który wysłaliśmy na ${login}.`,
    forgetRefused: 'Ta metoda kontaktu nie została dodana. Możesz ją usunąć i spróbować ponownie.',
    failedNewContact: 'Nie udało się dodać tej metody kontaktu.',
    genericFailureMessages: {
        contactMethodRequired: 'Metoda kontaktu jest wymagana.',
        deleteContactMethod: 'Nie udało się usunąć tej metody kontaktu. Poproś Dovetta o pomoc.',
        enteredMethodIsAlreadySubmitted: 'Ta metoda kontaktu już istnieje.',
        invalidContactMethod: 'Nieprawidłowa metoda kontaktu.',
        requestContactMethodValidateCode: 'Nie udało się wysłać nowego magicznego kodu. Poczekaj chwilę i spróbuj ponownie.',
        setDefaultContactMethod: 'Nie udało się ustawić nowej domyślnej metody kontaktu. Poproś Dovetta o pomoc.',
        validateSecondaryLogin: 'Nieprawidłowy lub nieważny magiczny kod. Spróbuj ponownie lub poproś o nowy kod.',
    },
    getInTouch: 'Użyjemy tej metody kontaktu, gdy będziemy musieli się z Tobą skontaktować.',
    // The address appears twice, as the mailto target and as the visible link text, so both stay
    // the same. The SMS number comes from CONST, and the text limits it to US phone numbers.
    helpText: ({email}) =>
        html`Dodaj więcej sposobów logowania i wysyłania paragonów do Ledgerra.<br/><br/>Dodaj adres e-mail, aby przekazywać paragony na <a href="mailto:${email}">${email}</a>, lub dodaj numer telefonu, aby wysyłać paragony SMS-em na numer ${CONST.SMS.RECEIPT_SHORT_CODE} (tylko numery z USA).`,
    newContactMethod: 'Nowa metoda kontaktu',
    pleaseVerify: 'Zweryfikuj tę metodę kontaktu.',
    removeAreYouSure: 'Czy na pewno chcesz usunąć tę metodę kontaktu? Tego działania nie można cofnąć.',
    removeContactMethod: 'Usuń metodę kontaktu',
    setAsDefault: 'Ustaw jako domyślną',
    yourDefaultContactMethod: 'To Twoja domyślna metoda kontaktu. Aby ją usunąć, najpierw ustaw inną jako domyślną.',
};
