import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import type {UseKorundResult} from '@/korund';
import {filterInactiveCards, getFeedListKeyOf} from '@/libs/model/CardUtils';
import type {WorkspaceCardsList} from '@/types';

const READ_OPTIONS = {selector: (cards: WorkspaceCardsList | undefined) => cards && filterInactiveCards(cards)};

/** The active cards of one feed, and the bank's numbers of all its cards. @param feedKey such as "visaFile#7001" */
export function useCardsList(feedKey: string | undefined): UseKorundResult<WorkspaceCardsList | undefined> {
    return useKorundWithSnapshot(getFeedListKeyOf(feedKey ?? ''), READ_OPTIONS);
}
