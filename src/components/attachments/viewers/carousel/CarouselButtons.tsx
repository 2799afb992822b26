/*
 * Renders an arrow for each side that has a page to go to. A press only passes its step on; the
 * number of the page changes in the parent.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {Tooltip} from '@/components/kit/overlays/Tooltip';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {LedgerraIcons} from '@/styles';

const {PREVIOUS_BUTTON, NEXT_BUTTON} = CONST.SENTRY_LABEL.ATTACHMENT_CAROUSEL;

/**
 * The edge is both the React key and the style property that places the arrow, so it has to be
 * unique and a valid style name.
 */
const ARROWS = [
    {step: -1, edge: 'left', textKey: 'common.previous', icon: LedgerraIcons.BackArrow, sentryLabel: PREVIOUS_BUTTON},
    {step: 1, edge: 'right', textKey: 'common.next', icon: LedgerraIcons.ArrowRightLong, sentryLabel: NEXT_BUTTON},
] as const;

export function CarouselButtons({page, count, onTurn}: {page: number; count: number; onTurn: (step: number) => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    // On page 0 of 3 the step back gives -1 and is left out; on page 2 the step forward gives 3
    // and is too.
    return ARROWS.filter(({step}) => page + step >= 0 && page + step < count).map(({step, edge, textKey, icon, sentryLabel}) => (
        <Tooltip key={edge} text={translate(textKey)}>
            <View style={[styles.attachmentArrow, {[edge]: shouldUseNarrowLayout ? 8 : 32}]}>
                <Button icon={icon} accessibilityLabel={translate(textKey)} sentryLabel={sentryLabel} onPress={() => onTurn(step)} />
            </View>
        </Tooltip>
    ));
}
