import type {OwnersState} from '@/pages/bankAccount/owners/ownersState';

/** Where somebody stands who tells who owns the company, before they have named anybody. */
export const anOwnersState = (subStep: OwnersState['subStep'], fields: Partial<OwnersState> = {}): OwnersState => ({
    subStep,
    isUserOwner: false,
    isAnyoneElseOwner: false,
    ownerKeys: [],
    ownerBeingModifiedID: '',
    isReview: false,
    ...fields,
});
