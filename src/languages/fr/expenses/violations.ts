/*
 * Turns expense rule violations into French messages. Some are fixed strings; the others are
 * functions that adapt the sentence to the details they receive, such as a limit, a tag name or
 * the viewer’s role. Many of these functions default their whole argument to an empty object, so
 * they can be called with nothing and still return a complete sentence. The longer ones choose
 * between wordings by testing conditions in order, with the more specific case first.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * French names keyed by expense type. A type with no entry here is shown under its raw key, so a
 * new type needs a line in this table to appear in French.
 */
const PROHIBITED_EXPENSES: Readonly<Record<string, string>> = {
    alcohol: 'alcool',
    gambling: 'jeux d’argent',
    tobacco: 'tabac',
    adultEntertainment: 'divertissement pour adultes',
    hotelIncidentals: 'frais accessoires d’hôtel',
};
/**
 * Shared ending for the per-person limits. It brings its own leading space: "50 €" gives " de 50
 * €/personne", and no limit gives an empty string, so the sentence stops after "limite" or
 * "catégorie".
 */
const ofPerPerson = (limit?: string) => (limit ? ` de ${limit}/personne` : '');

export const violations: TranslationTable['violations'] = {
    // The route becomes the link target, so the reader can go straight to the company cards page
    // to repair the connection.
    adminBrokenConnectionError: ({workspaceCompanyCardRoute}) =>
        html`Reçu requis en raison d’une connexion bancaire rompue. Corrigez-la dans <a href="${workspaceCompanyCardRoute}">Cartes d’entreprise</a>.`,
    allTagLevelsRequired: 'Tous les tags sont requis',
    autoReportedRejectedExpense: 'Cette dépense a été rejetée.',
    billableExpense: 'Facturable n’est plus valide',
    brokenConnection530Error: 'Reçu en attente en raison d’une connexion bancaire rompue',
    // With "25 €" this reads "Reçu requis au-delà de 25 €"; without a limit it is just "Reçu
    // requis".
    cashExpenseWithNoReceipt: ({formattedLimit} = {}) => `Reçu requis${formattedLimit ? ` au-delà de ${formattedLimit}` : ''}`,
    categoryOutOfPolicy: 'La catégorie n’est plus valide',
    companyCardRequired: 'Achats par carte d’entreprise requis',
    // A missing surcharge is shown as 0%, because the default applies to undefined.
    conversionSurcharge: ({surcharge = 0} = {}) => `Frais de conversion de ${surcharge}% appliqués`,
    // The message is passed through untranslated, and comes out empty when there is none.
    customRules: ({message = ''} = {}) => message,
    customUnitOutOfPolicy: 'Taux non valide pour cet espace de travail',
    duplicatedTransaction: 'Doublon possible',
    fieldRequired: 'Les champs de rapport sont obligatoires',
    futureDate: 'Date future non autorisée',
    hold: 'Cette dépense a été suspendue',
    invoiceMarkup: ({invoiceMarkup = 0} = {}) => `Majoré de ${invoiceMarkup}%`,
    keepThisOne: 'Garder celle-ci',
    // The advice to type the details by hand is left out only when canEdit is falsy; leaving it
    // undefined counts as being able to edit.
    lumireadFailed: ({canEdit = true} = {}) => `La numérisation du reçu a échoué.${canEdit ? ' Saisissez les détails à la main.' : ''}`,
    markAsCashToIgnore: 'Marquez comme espèces pour ignorer et demander le paiement.',
    maxAge: ({maxAge = 0} = {}) => `Date de plus de ${maxAge} jours`,
    memberBrokenConnectionError: 'Reçu requis en raison d’une connexion bancaire rompue. Demandez à un admin de l’espace de travail de la corriger.',
    missingCategory: 'Catégorie manquante',
    missingComment: 'Description requise pour la catégorie choisie',
    missingTag: ({tagName} = {}) => (tagName ? `Tag manquant : ${tagName}` : 'Tag manquant'),
    modifiedDate: 'La date diffère du reçu scanné',
    nonCorvanaExpense: 'Dépense hors Corvana',
    none: 'Aucun',
    overAutoApprovalLimit: ({formattedLimit} = {}) => `La dépense dépasse la limite d’approbation automatique${formattedLimit ? ` de ${formattedLimit}` : ''}`,
    overCategoryLimit: ({formattedLimit} = {}) => `Montant supérieur à la limite de catégorie${ofPerPerson(formattedLimit)}`,
    overLimit: ({formattedLimit} = {}) => `Montant supérieur à la limite${ofPerPerson(formattedLimit)}`,
    overLimitAttendee: ({formattedLimit} = {}) => `Montant supérieur à la limite${ofPerPerson(formattedLimit)}`,
    // Unlike the per-person limits, this keeps an ending in both cases: "de 300 €/voyage" with a
    // limit, "par voyage" without one.
    overTripLimit: ({formattedLimit} = {}) => `Montant supérieur à la limite ${formattedLimit ? `de ${formattedLimit}/voyage` : 'par voyage'}`,
    perDayLimit: ({formattedLimit} = {}) => `Montant supérieur à la limite quotidienne de catégorie${ofPerPerson(formattedLimit)}`,
    receiptGeneratedWithAI: 'Le reçu a peut-être été généré par IA',
    receiptNotLumireaded: 'Reçu en attente de numérisation',
    resolvedDuplicates: 'a résolu le doublon',
    reviewRequired: 'Vérification requise',
    someTagLevelsRequired: ({tagName} = {}) => (tagName ? `Tag manquant : ${tagName}` : 'Tag manquant'),
    // The fallback word replaces only a null or undefined name; an empty string would be kept as
    // it is.
    tagOutOfPolicy: ({tagName} = {}) => `${tagName ?? 'Tag'} n’est plus valide`,
    taxAmountChanged: 'Le montant de la taxe a été modifié',
    taxOutOfPolicy: ({taxName} = {}) => `${taxName ?? 'Taxe'} n’est plus valide`,
    taxRateChanged: 'Le taux de taxe a été modifié',
    taxRequired: 'Taux de taxe manquant',
    // Distance and card differences have fixed explanations. Other types compare with the receipt
    // and state the percentage when it is truthy, so a variance of 12 reads "Montant supérieur de
    // 12% au reçu numérisé", while 0 or undefined gives the wording without a figure.
    modifiedAmount: ({type, displayPercentVariance}) => {
        switch (type) {
            case 'distance':
                return 'Le montant diffère de la distance calculée';
            case 'card':
                return 'Montant supérieur à la transaction par carte';
            default:
                return displayPercentVariance ? `Montant supérieur de ${displayPercentVariance}% au reçu numérisé` : 'Montant supérieur au reçu scanné';
        }
    },
    prohibitedExpense: ({prohibitedExpenseTypes}) => {
        // Accepts a single type or a list. A lone string is wrapped in an array, since strings
        // have no filter method, and a null or undefined value becomes an empty list.
        const types = typeof prohibitedExpenseTypes === 'string' ? [prohibitedExpenseTypes] : (prohibitedExpenseTypes ?? []);
        // Empty entries are dropped before the lookup so they leave no stray commas. For example,
        // alcohol, an empty string and tobacco give "Dépense interdite : alcool, tabac".
        const names = types.filter(Boolean).map((type) => PROHIBITED_EXPENSES[type] ?? type);
        return names.length ? `Dépense interdite : ${names.join(', ')}` : 'Dépense interdite :';
    },
    // A limit, when there is one, is always quoted; the category only decides whether it is called
    // a category limit. With "75 €" and no category the result is "Reçu requis au-delà de 75 €".
    receiptRequired: ({formattedLimit, category}) => {
        if (formattedLimit) {
            return category ? `Reçu requis au-delà de la limite de catégorie de ${formattedLimit}` : `Reçu requis au-delà de ${formattedLimit}`;
        }
        return category ? 'Reçu requis au-dessus de la limite de catégorie' : 'Reçu requis';
    },
    // Explains why a receipt has not been matched to a card transaction. The checks run from most
    // to least specific, and the first that applies wins, so a broken connection is reported even
    // for an old transaction.
    rter: ({brokenBankConnection, isAdmin, isTransactionOlderThan7Days, member = '', rterType, companyCardPageURL = ''}) => {
        // Tested before the general broken connection case, because brokenBankConnection may also
        // be set and would otherwise select the reconnect message.
        if (rterType === CONST.RTER_VIOLATION_TYPES.BROKEN_CARD_CONNECTION_530) {
            return 'Impossible de faire correspondre automatiquement le reçu en raison d’une connexion bancaire défectueuse';
        }
        if (brokenBankConnection || rterType === CONST.RTER_VIOLATION_TYPES.BROKEN_CARD_CONNECTION) {
            // Admins get a link to reconnect the bank themselves; others are told to ask one.
            return isAdmin
                ? html`Connexion bancaire interrompue. <a href="${companyCardPageURL}">Reconnectez-vous pour faire correspondre le reçu</a>`
                : 'Connexion bancaire rompue. Demandez à un administrateur de la reconnecter pour faire correspondre le reçu.';
        }
        // Past seven days there is nothing left to wait for, so the text is empty. Callers have to
        // allow for an empty message.
        if (isTransactionOlderThan7Days) {
            return '';
        }
        // The member’s name is used only in the admin wording, where it says whom to ask.
        return isAdmin
            ? `Demandez à ${member} de marquer comme espèce ou attendez 7 jours et réessayez`
            : 'En attente de fusion avec la transaction par carte.';
    },
};
