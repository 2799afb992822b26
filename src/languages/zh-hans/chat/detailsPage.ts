/*
 * Supplies the Simplified Chinese labels for a person's details.
 */
import type {TranslationTable} from '../../types';

export const detailsPage: TranslationTable['detailsPage'] = {
    localTime: '当地时间',
    message: '发消息',
    pronouns: '人称代词',
};
