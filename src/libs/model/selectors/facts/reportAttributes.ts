import type {ReportAttributesDerivedValue} from '@/types';

/**
 * By report ID, what the lists of chats show: names, errors and whether somebody has to act.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export const reportsSelector = (attributes: ReportAttributesDerivedValue | undefined) => attributes?.reports;
