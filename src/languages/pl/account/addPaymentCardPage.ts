import type {TranslationTable} from '../../types';

export const addPaymentCardPage: TranslationTable['addPaymentCardPage'] = {
    nameOnCard: 'Imię i nazwisko na karcie',
    cardNumber: 'Numer karty',
    expiration: 'Data ważności',
    expirationHint: 'MM/RR',
    securityCode: 'Kod zabezpieczający',
    billingAddress: 'Adres rozliczeniowy',
    billingZipCode: 'Kod pocztowy adresu rozliczeniowego',
    currency: 'Waluta',
    error: {
        nameOnCard: 'Wprowadź imię i nazwisko z karty.',
        cardNumber: 'Wprowadź prawidłowy numer karty.',
        expirationDate: 'Wprowadź przyszłą datę w formacie MM/RR.',
        securityCode: 'Wprowadź trzy lub cztery cyfry kodu.',
        addressZipCode: 'Wprowadź prawidłowy kod pocztowy.',
    },
};
