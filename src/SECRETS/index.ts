import {isSecretField, SECRET_FIELDS} from './fields';
import {SEALED_FIELDS} from './store';

/**
 * Tokens, codes, passwords, card, bank and identity numbers. They lie encrypted on the device
 * and never reach a log, a trace, a recording or an exported file. The store also seals who somebody is: their legal name, birthday and address.
 */
export const SECRETS = {FIELDS: SECRET_FIELDS, SEALED_FIELDS, isSecretField} as const;
