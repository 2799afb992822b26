/*
 * Draws the content of a training hint: its text, a button to close it and, for some hints, a
 * button to try the feature out. What it shows comes from the hint's entry in the table of
 * tooltips, and what the buttons do comes from the caller, so it neither stores the dismissal nor
 * decides whether it is visible.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {Button} from '@/components/kit/buttons/Button';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import type {ProductTrainingTooltipName} from '@/hooks/account/ProductTrainingContext';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {LedgerraIcons} from '@/styles';
import {TRAINING_TOOLTIP_TABLE} from './tooltips';

/** The controls of a bubble act when the finger goes down: a touch may take the bubble away before it is lifted. */
export const createPressHandler = (handler: () => void) => ({onPressIn: handler});

/**
 * Both callbacks are wired to the press going down and to the completed press. A touch that stays
 * on the button can therefore call one twice, and they have to put up with that.
 */
type TrainingBubbleProps = {name: ProductTrainingTooltipName; onClose: () => void; onConfirm: () => void};

export function TrainingBubble({name, onClose, onConfirm}: TrainingBubbleProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The content is a translation key, not a text. Its translation may hold markup, which is why
    // it is drawn as HTML.
    const {content, shouldRenderActionButtons} = TRAINING_TOOLTIP_TABLE[name];
    // The row with the text may shrink, so a long hint wraps and leaves the close button its
    // place.
    return (
        <View style={styles.gap2}>
            <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3]}>
                <View style={styles.flexShrink1}>
                    <RenderHTML html={translate(content)} />
                </View>
                {/* Screen readers press without a finger going down. */}
                <PressableWithoutFeedback
                    {...createPressHandler(onClose)}
                    onPress={onClose}
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={translate('common.close')}
                    shouldUseAutoHitSlop
                >
                    <Icon src={LedgerraIcons.Close} fill={theme.tooltipText} small />
                </PressableWithoutFeedback>
            </View>
            {!!shouldRenderActionButtons && (
                <Button
                    {...createPressHandler(onConfirm)}
                    onPress={onConfirm}
                    success
                    small
                    text={translate('productTrainingTooltip.scanTestTooltip.tryItOut')}
                />
            )}
        </View>
    );
}
