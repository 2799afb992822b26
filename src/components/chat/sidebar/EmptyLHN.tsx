/*
 * Fills the inbox with an animation, a title and a subtitle when there is no chat to list.
 */
import {BlockingView} from '@/components/kit/layout/BlockingViews';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {LottieAnimations} from '@/styles';

function useEmptyLHNIllustration() {
    const {emptyLHNAnimation} = useThemeStyles();
    // Both style props get the same theme style, so a change to it affects the two alike.
    return {animation: LottieAnimations.Fireworks, animationStyles: emptyLHNAnimation, animationWebStyle: emptyLHNAnimation};
}

export function EmptyLHN() {
    const {translate} = useLocalize();
    const illustration = useEmptyLHNIllustration();
    return <BlockingView {...illustration} testID="EmptyLHN" title={translate('emptyAreas.inbox.title')} subtitle={translate('emptyAreas.inbox.subtitle')} />;
}
