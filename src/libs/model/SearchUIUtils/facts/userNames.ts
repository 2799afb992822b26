import {StringUtils} from '@/common/StringUtils';

/** Whether a row of search results gains anything from showing this name. */
export const isCorrectSearchUserName = (displayName?: string): boolean => !!displayName && StringUtils.removeInvisibleCharacters(displayName) !== '';
