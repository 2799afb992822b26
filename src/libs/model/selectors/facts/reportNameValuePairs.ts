import type {Collection} from '@/korund';
import {isArchivedReport} from '@/libs/model/ReportUtils/facts/states';
import type {ReportNameValuePairs} from '@/types';
import {mapKorundCollectionItems} from './mapKorundCollectionItems';

type AllNameValuePairs = Collection<ReportNameValuePairs> | undefined;

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const createReportNameValuePairsSelector = <Selected>(
    nameValuePairs: AllNameValuePairs,
    nameValuePairsSelector: (nameValuePairs: ReportNameValuePairs) => Selected,
) => mapKorundCollectionItems(nameValuePairs, nameValuePairsSelector);

/** The keys of the archived reports' name-value pairs. */
export const archivedReportsIdSetSelector = (nameValuePairs: AllNameValuePairs): Set<string> =>
    new Set(Object.keys(nameValuePairs ?? {}).filter((key) => isArchivedReport(nameValuePairs?.[key])));
