/*
 * Holds the Polish wording for a flow in which a teacher, or someone who knows one, gives contact
 * details and can introduce the school's principal. Every text is a fixed string, so nothing here
 * is computed or depends on call order. The nested error group keeps the messages about the typed
 * address or number apart from the labels.
 */
import type {TranslationTable} from '../../types';

export const classmendPage: TranslationTable['classmendPage'] = {
    addSchoolEmail: 'Najpierw dodaj swój szkolny e-mail',
    addSchoolEmailText:
        'Potrzebujemy adresu e-mail z Twojej szkoły, aby mieć pewność, że w niej uczysz. Możesz dodać go do metod kontaktu i ustawić jako domyślny.',
    contactMethods: 'Przejdź do metod kontaktu',
    emailOrPhone: 'E-mail lub numer telefonu',
    error: {
        enterEmail: 'Wprowadź adres e-mail.',
        enterPhoneEmail: 'Wprowadź prawidłowy adres e-mail lub numer telefonu.',
        enterValidEmail: 'Wprowadź prawidłowy adres e-mail.',
        tryDifferentEmail: 'Użyj innego adresu e-mail.',
    },
    iAmATeacher: 'Uczę w szkole',
    iKnowATeacher: 'Znam kogoś, kto uczy',
    introducePrincipal: 'Przedstaw dyrekcję swojej szkoły',
    introducePrincipalText: 'Otrzymasz czat na wydatki swojej klasy.',
    principalEmail: 'E-mail dyrektora',
    principalFirstName: 'Imię dyrektora',
    principalLastName: 'Nazwisko dyrektora',
    tellUsWho: 'Powiedz nam, kto to jest, a my się z tą osobą skontaktujemy.',
};
