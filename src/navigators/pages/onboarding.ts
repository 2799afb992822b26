import type {PageTable} from '../laterPage';

export const ONBOARDING_PAGES: PageTable = {};
