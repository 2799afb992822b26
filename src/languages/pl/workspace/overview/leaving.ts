import type {TranslationTable} from '../../../types';

export const deletion: TranslationTable['workspace']['deletion'] = {
    prompt: ({name}) => `${name} wraz z ustawieniami zniknie dla wszystkich członków. Czaty i raporty pozostaną tylko do odczytu.`,
    openReports: ({count, amount}) => ({
        one: `Jeden raport na kwotę ${amount} nie został jeszcze zatwierdzony lub opłacony. Wróci do osoby, która go przesłała, i nie będzie można go już tu opłacić.`,
        few: `${count} raporty na łączną kwotę ${amount} nie zostały jeszcze zatwierdzone lub opłacone. Wrócą do osób, które je przesłały, i nie będzie można ich już tu opłacić.`,
        other: `${count} raportów na łączną kwotę ${amount} nie zostało jeszcze zatwierdzonych lub opłaconych. Wrócą do osób, które je przesłały, i nie będzie można ich już tu opłacić.`,
    }),
    unpaidInvoices: ({count, amount}) => ({
        one: `Jedna faktura na kwotę ${amount} nie została jeszcze opłacona. Bez tego miejsca pracy nikt nie będzie mógł jej tu opłacić.`,
        few: `${count} faktury na łączną kwotę ${amount} nie zostały jeszcze opłacone. Bez tego miejsca pracy nikt nie będzie mógł ich tu opłacić.`,
        other: `${count} faktur na łączną kwotę ${amount} nie zostało jeszcze opłaconych. Bez tego miejsca pracy nikt nie będzie mógł ich tu opłacić.`,
    }),
    ledgerraCards: ({count}) => ({
        one: 'Jedna karta Ledgerra Card zostanie dezaktywowana.',
        few: `${count} karty Ledgerra Card zostaną dezaktywowane.`,
        other: `${count} kart Ledgerra Card zostanie dezaktywowanych.`,
    }),
    bankCards: ({count}) => ({
        one: 'Jedna karta firmowa nie będzie już przypisana. Poproś bank o jej zablokowanie.',
        few: `${count} karty firmowe nie będą już przypisane. Poproś bank o ich zablokowanie.`,
        other: `${count} kart firmowych nie będzie już przypisanych. Poproś bank o ich zablokowanie.`,
    }),
    refused: ({name}) => `Nie usunięto ${name}`,
};

export const leave: TranslationTable['workspace']['leave'] = {
    title: ({name}) => `Opuść ${name}`,
};
