/*
 * Supplies the Italian hints that point new users to parts of the app, including a trial scan told
 * in three steps: scan the sample receipt, choose the test manager, send the expense. Most strings
 * carry their own tooltip and strong tags, which must stay paired. The \n escapes are real line
 * breaks placed to shape the bubble, so move them when the wording changes.
 */
import type {TranslationTable} from '../../types';

export const productTrainingTooltip: TranslationTable['productTrainingTooltip'] = {
    dovettaLHNGBR: '<tooltip>Inizia <strong>da qui!</strong></tooltip>',
    saveSearchTooltip: '<tooltip><strong>Rinomina qui le tue ricerche salvate</strong>!</tooltip>',
    accountSwitcher: '<tooltip>Accedi qui ai tuoi <strong>account copilot</strong></tooltip>',
    scanTestTooltip: {
        main: '<tooltip><strong>Scansiona la nostra ricevuta di prova</strong> per vedere come funziona!</tooltip>',
        manager: '<tooltip>Scegli il nostro <strong>responsabile di prova</strong> per fare un tentativo!</tooltip>',
        confirmation: '<tooltip>Ora <strong>invia la tua spesa</strong> e guarda\nla magia!</tooltip>',
        tryItOut: 'Prova',
    },
    outstandingFilter: '<tooltip>Filtra le spese\n<strong>da approvare</strong></tooltip>',
    scanTestDriveTooltip: '<tooltip>Invia questa ricevuta per\n<strong>completare il giro di prova!</strong></tooltip>',
};
