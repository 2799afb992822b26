import {StyleVariables} from '@/styles';
import type {ListItem} from './types';

/** A null in the record of errors is one that has been dismissed. */
export const hasErrors = ({errors}: ListItem): boolean => !!errors && Object.values(errors).some((message) => !!message);

/** Rows of one kind are about equally high, which the list needs to know before it has drawn them. */
export const getRowKind = (item: ListItem): string => (hasErrors(item) ? 'errors' : item.alternateText ? 'two lines' : 'one line');

export const getExpectedRowHeight = ({alternateText}: ListItem): number =>
    alternateText ? StyleVariables.optionRowHeight : StyleVariables.optionRowHeightCompact;
