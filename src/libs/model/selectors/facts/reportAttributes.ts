import type {ReportAttributesDerivedValue} from '@/types';

/** By report ID, what the lists of chats show: names, errors and whether somebody has to act. */
export const reportsSelector = (attributes: ReportAttributesDerivedValue | undefined) => attributes?.reports;
