import {billEachMonth} from '../records/workspaces/billing';
import type {OutsideSystem} from './system';

/** Whoever sends the bills for the app itself. */
export const subscriptionBills: OutsideSystem = {name: 'subscriptionBills', resume: billEachMonth};
