import {createContext} from 'react';
import type {GestureResponderEvent} from 'react-native';
import type {AnchorView} from '@/libs/ui/calculateAnchorPosition';

export type ReactionListHandle = {
    showReactionList: (event: GestureResponderEvent | undefined, anchor: AnchorView | null, emojiName: string, reportActionID: string) => void;
    hideReactionList: () => void;
    isActiveReportAction: (reportActionID: string) => boolean;
};

/** Leads to the one list of who reacted that a screen has. */
export const ReactionListContext = createContext<{readonly current: ReactionListHandle | null}>({current: null});
