import type {Policy} from '@/types';
import type {Records} from '../records/Records';
import type {Person} from '../records/workspaces/workspace';
import type {Services} from '../Services';

export const DAY_MINUTES = 24 * 60;

/** What is there before the areas bring theirs: the people, and their two workspaces. */
export type Stage = {
    services: Services;
    records: Records;
    people: Record<'leo' | 'maya' | 'priya' | 'tomas', Person>;
    studio: Policy;
    festival: Policy;
    /** So many minutes before the start of the demo, as records hold times. */
    ago: (minutes: number) => string;
    /** The date so many days before. */
    day: (daysAgo: number) => string;
};

/** The demo data of one area. */
export type DemoArea = (stage: Stage) => void;
