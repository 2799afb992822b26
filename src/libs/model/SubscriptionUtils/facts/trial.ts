import type {Maybe} from '@/types';

const DAY_MS = 24 * 60 * 60 * 1000;
const TRIAL_DAYS = 30;

/** The first workspace costs nothing for some weeks. @param began when it was created */
export const isInTrial = (began: Maybe<string>, day: string): boolean => !!began && Date.parse(began.slice(0, 10)) + TRIAL_DAYS * DAY_MS > Date.parse(day);
