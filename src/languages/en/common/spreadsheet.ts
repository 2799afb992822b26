import {CONST} from '@/CONST';
import {html} from '../../html';

const {MULTI_LEVEL_TAGS_ARTICLE_LINK} = CONST.IMPORT_SPREADSHEET;

export const spreadsheet = {
    chooseColumns: () => ({
        one: 'The file has one row. Please check what each column holds.',
        other: (count: number) => `The file has ${count.toLocaleString('en')} rows. Please check what each column holds.`,
    }),
    chooseSpreadsheet: '<muted-text>Choose a file with one row for each entry.</muted-text>',
    chooseSpreadsheetMultiLevelTag: html`<muted-text>Choose a file with one column for each level. <a href="${MULTI_LEVEL_TAGS_ARTICLE_LINK}">See how it should look</a>.</muted-text>`,
    columnName: ({name}: {name: string}) => `Column ${name}`,
    columns: {
        amount: 'Amount',
        approvesTo: 'Approves to',
        destination: 'Destination',
        enabled: 'Enabled',
        ignored: 'Ignore this column',
        submitsTo: 'Submits to',
    },
    containsHeader: 'The first row holds the titles',
    downloadCSV: 'Download CSV',
    dragAndDrop: '<muted-text>Drop a file with one row for each entry here, or choose it below.</muted-text>',
    dragAndDropMultiLevelTag: html`<muted-text>Drop a file with one column for each level here, or choose it below. <a href="${MULTI_LEVEL_TAGS_ARTICLE_LINK}">See how it should look</a>.</muted-text>`,
    emptyMappedField: ({fieldName, row}: {fieldName: string; row: number}) =>
        `Oops! The field "${fieldName}" is empty in row ${row}. Please fill it in and try again.`,
    emptySheet: 'The first sheet of this file is empty. Please choose a file with some text on it.',
    encoding: 'Do some letters look wrong? Choose where the file was written.',
    encodings: {central: 'Central Europe', chinese: 'China', japanese: 'Japan', mac: 'Older Mac programs', western: 'Western Europe, Americas'},
    fieldNotMapped: ({fieldName}: {fieldName: string}) => `Oops! You haven't mapped a required field ("${fieldName}"). Please check it and try again.`,
    formula: ({row}: {row: number}) =>
        `Row ${row} has a formula without its result. Please open the file in a spreadsheet program, save it there, and choose it again.`,
    import: 'Import spreadsheet',
    importCategoriesSuccessfulDescription: ({categories}: {categories: number}) =>
        categories === 1 ? '1 category has been added.' : `${categories} categories have been added.`,
    importFailedDescription: 'Please make sure that all fields are filled in correctly and try again. If the problem stays, please reach out to Dovetta.',
    importFailedTitle: 'Import failed',
    importMultiLevelTagsSuccessfulDescription: 'Multi-level tags have been added.',
    importPerDiemRates: 'Import per diem rates',
    importPerDiemRatesSuccessfulDescription: ({rates}: {rates: number}) =>
        rates === 1 ? '1 per diem rate has been added.' : `${rates} per diem rates have been added.`,
    importRows: () => ({one: 'Import 1 row', other: (count: number) => `Import ${count.toLocaleString('en')} rows`}),
    importSpreadsheet: 'Import spreadsheet',
    importSpreadsheetLibraryError: "The spreadsheet reader couldn't be loaded. Please check your internet connection and try again.",
    importSuccessfulTitle: 'Import successful',
    importTagsSuccessfulDescription: ({tags}: {tags: number}) => (tags === 1 ? '1 tag has been added.' : `${tags} tags have been added.`),
    invalidFileMessage: "We can't read this file. Please check that it's a spreadsheet with some content, and try again.",
    longRow: ({row}: {row: number}) =>
        `Row ${row} has more cells than there are titles. Please put amounts with a decimal comma in quotation marks, as in "28,50".`,
    neededColumns: ({columns}: {columns: string}) => `Needed columns: ${columns}.`,
    noAmount: ({amount, row}: {amount: string; row: number}) =>
        `Row ${row} has "${amount}" for an amount, which is no number. Please write amounts as in 12.50.`,
    noCurrency: ({currency, row}: {currency: string; row: number}) => `Row ${row} has "${currency}" for a currency. Please write its three letters, as in EUR.`,
    noLogin: ({login, row}: {login: string; row: number}) =>
        `Row ${row} has "${login}", which is neither an email address nor a phone number with its country code.`,
    noRole: ({role, row}: {role: string; row: number}) => `Row ${row} has "${role}" for a role. Please write "Admin", "Auditor" or "Member".`,
    noRows: 'There is nothing beneath the titles. Please choose a file with some rows, or tell that its first row holds no titles.',
    noYesOrNo: ({row, value}: {row: number; value: string}) => `Row ${row} has "${value}" where the entry is switched on or off. Please write "Yes" or "No".`,
    severalCurrencies: ({currency, destination, row}: {currency: string; destination: string; row: number}) =>
        `Row ${row} has ${currency} for "${destination}", which has another currency further up. Please give each destination one currency.`,
    singleFieldMultipleColumns: ({fieldName}: {fieldName: string}) =>
        `Oops! You've mapped a single field ("${fieldName}") to several columns. Please check it and try again.`,
    sizeNotMet: 'This file is empty. Please choose another one.',
    textNeeded: 'Tags with several levels come from a text file. Please save your spreadsheet as CSV, and choose that file.',
    tooLarge: 'This file unpacks to far more than a list needs. Please save only its first sheet, and try again.',
    tooManyRows: ({limit}: {limit: number}) => `This file has more than ${limit.toLocaleString('en')} rows. Please split it into several files.`,
    unclearAmount: ({amount, row}: {amount: string; row: number}) =>
        `Row ${row} has "${amount}", which can mean two amounts. Please write it with two decimals, as in 1234.00.`,
    upload: 'Upload a spreadsheet',
    importMemberConfirmation: () => ({
        one: 'Please confirm the details below for a new workspace member that will be added as part of this upload. Existing members won’t receive any role updates or invite messages.',
        other: (count: number) =>
            `Please confirm the details below for the ${count} new workspace members that will be added as part of this upload. Existing members won’t receive any role updates or invite messages.`,
    }),
    importMembersSuccessfulDescription: ({added, updated}: {added: number; updated: number}) => {
        if (!added && !updated) {
            return 'No members have been added or updated.';
        }
        if (added && updated) {
            return `${added} member${added > 1 ? 's' : ''} added, ${updated} member${updated > 1 ? 's' : ''} updated.`;
        }
        if (updated) {
            return updated > 1 ? `${updated} members have been updated.` : '1 member has been updated.';
        }
        return added > 1 ? `${added} members have been added.` : '1 member has been added.';
    },
};
