import type {ValueType} from './types';

/** What an input starts with that has neither a value, a draft nor a default. */
export function getInitialValueByType(valueType: ValueType | undefined): string | boolean | Date {
    switch (valueType) {
        case 'boolean':
            return false;
        case 'date':
            return new Date();
        default:
            return '';
    }
}
