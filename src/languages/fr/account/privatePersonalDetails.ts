/*
 * French texts for a user's private details: legal name, date of birth, phone number and address.
 * The errors that mention a limit or a format are functions.
 */
import type {TranslationTable} from '../../types';

export const privatePersonalDetails: TranslationTable['privatePersonalDetails'] = {
    address: 'Adresse',
    city: 'Ville',
    dateOfBirth: 'Date de naissance',
    enterDateOfBirth: 'Quelle est votre date de naissance ?',
    enterLegalName: 'Quel est votre nom légal ?',
    enterPhoneNumber: 'Quel est votre numéro de téléphone ?',
    error: {
        // 'postérieure' excludes the date itself, so dateString has to be the last date refused,
        // not the first one accepted.
        dateShouldBeAfter: (dateString) => `La date doit être postérieure au ${dateString}.`,
        dateShouldBeBefore: (dateString) => `La date doit être antérieure au ${dateString}.`,
        hasInvalidCharacter: 'Un nom ne peut contenir que des caractères latins.',
        // Without an argument or with an empty zipFormat, the second sentence drops out. With
        // '75001' the text ends in 'Format accepté : 75001.', and the space that opens the inner
        // template keeps the two sentences apart.
        incorrectZipFormat: ({zipFormat} = {}) => `Format de code postal incorrect.${zipFormat ? ` Format accepté : ${zipFormat}.` : ''}`,
        invalidPhoneNumber: 'Vérifiez que le numéro de téléphone est valide (par ex. +33 1 23 45 67 89).',
    },
    isMyDataSafe: 'Mes données sont-elles en sécurité ?',
    legalFirstName: 'Prénom légal',
    legalLastName: 'Nom de famille légal',
    postalCode: 'Code postal',
    province: 'Province ou territoire',
    region: 'Région',
    regionOptional: 'Région (facultatif)',
    searchCountry: 'Rechercher un pays',
    searchState: 'Rechercher un État',
    street: 'Adresse',
    streetSecondLine: 'Appartement, étage ou entreprise',
    zipCode: 'Code postal',
};
