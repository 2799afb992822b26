/*
 * Picks the wording for a company's tax number: one that depends on the country where the kind of
 * number is known there, and a general one elsewhere.
 */
import type {Translate} from '@/languages';
import {hasKnownTaxNumber} from '@/libs/text/ValidationUtils/businessNumbers';

/** What the number is called where the company sits. */
export const nameTaxNumber = (translate: Translate, country: string): string =>
    hasKnownTaxNumber(country) ? translate('businessInfoStep.taxIDEIN', country) : translate('businessInfoStep.taxIDNumber');

/**
 * Branches on the same test as nameTaxNumber, so that title and label do not contradict each
 * other.
 */
export const askForTaxNumber = (translate: Translate, country: string): string =>
    hasKnownTaxNumber(country) ? translate('businessInfoStep.whatsTheBusinessTaxIDEIN', country) : translate('businessInfoStep.enterYourCompanyTaxIdNumber');
