import type {AddNewCompanyCardFeed} from '@/types';

/** What every page of adding a feed gets. */
export type AddFeedStepProps = {
    policyID: string;
    data: AddNewCompanyCardFeed['data'];
    backTo?: string;
};
