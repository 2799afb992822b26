import {CONST} from '@/CONST';
import {html} from '../../html';

const {MULTI_LEVEL_TAGS_ARTICLE_LINK} = CONST.IMPORT_SPREADSHEET;

export const spreadsheet = {
    chooseSpreadsheet: '<muted-text>Choose a file with one row for each entry.</muted-text>',
    chooseSpreadsheetMultiLevelTag: html`<muted-text>Choose a file with one column for each level. <a href="${MULTI_LEVEL_TAGS_ARTICLE_LINK}">See how it should look</a>.</muted-text>`,
    downloadCSV: 'Download CSV',
    dragAndDrop: '<muted-text>Drop a file with one row for each entry here, or choose it below.</muted-text>',
    dragAndDropMultiLevelTag: html`<muted-text>Drop a file with one column for each level here, or choose it below. <a href="${MULTI_LEVEL_TAGS_ARTICLE_LINK}">See how it should look</a>.</muted-text>`,
    emptyMappedField: ({fieldName}: {fieldName: string}) => `Oops! The field "${fieldName}" is empty in some rows. Please fill it in and try again.`,
    fieldNotMapped: ({fieldName}: {fieldName: string}) => `Oops! You haven't mapped a required field ("${fieldName}"). Please check it and try again.`,
    import: 'Import spreadsheet',
    importCategoriesSuccessfulDescription: ({categories}: {categories: number}) =>
        categories === 1 ? '1 category has been added.' : `${categories} categories have been added.`,
    importFailedDescription: 'Please make sure that all fields are filled in correctly and try again. If the problem stays, please reach out to Dovetta.',
    importFailedTitle: 'Import failed',
    importMultiLevelTagsSuccessfulDescription: 'Multi-level tags have been added.',
    importPerDiemRatesSuccessfulDescription: ({rates}: {rates: number}) =>
        rates === 1 ? '1 per diem rate has been added.' : `${rates} per diem rates have been added.`,
    importSpreadsheet: 'Import spreadsheet',
    importSpreadsheetLibraryError: "The spreadsheet reader couldn't be loaded. Please check your internet connection and try again.",
    importSuccessfulTitle: 'Import successful',
    importTagsSuccessfulDescription: ({tags}: {tags: number}) => (tags === 1 ? '1 tag has been added.' : `${tags} tags have been added.`),
    invalidFileMessage: "We can't read this file. Please check that it's a spreadsheet with some content, and try again.",
    singleFieldMultipleColumns: ({fieldName}: {fieldName: string}) =>
        `Oops! You've mapped a single field ("${fieldName}") to several columns. Please check it and try again.`,
    sizeNotMet: 'This file is empty. Please choose another one.',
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
