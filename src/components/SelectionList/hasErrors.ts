import type {ListItem} from './types';

/** A null in the record of errors is one that has been dismissed. */
export const hasErrors = ({errors}: ListItem): boolean => !!errors && Object.values(errors).some((message) => !!message);
