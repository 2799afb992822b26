/*
 * Feeds the current layout into getRenderedSplitState, so that a change of layout cuts the same
 * state anew.
 */
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {getRenderedSplitState, type StackState} from './getRenderedSplitState';

export function useCustomSplitNavigatorState<State extends StackState>({state}: {state: State}): State {
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    return getRenderedSplitState(state, shouldUseNarrowLayout);
}
