/*
 * Titles the security options in Polish and recommends two-factor authentication.
 */
import type {TranslationTable} from '../../types';

export const securityPage: TranslationTable['securityPage'] = {
    title: 'Opcje zabezpieczeń',
    subtitle: 'Włącz uwierzytelnianie dwuskładnikowe, aby chronić swoje konto.',
};
