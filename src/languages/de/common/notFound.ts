/*
 * German texts for a missing page; the subtitle covers moved, deleted and no longer accessible
 * pages alike.
 */
import type {TranslationTable} from '../../types';

export const notFound: TranslationTable['notFound'] = {
    goHome: 'Zum Posteingang',
    subtitle: 'Vielleicht wurde sie verschoben oder gelöscht, oder du hast keinen Zugriff mehr darauf.',
    title: 'Wir können diese Seite nicht finden',
};
