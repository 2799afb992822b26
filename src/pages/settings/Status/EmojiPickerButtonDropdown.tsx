/*
 * Shows the chosen emoji, or a placeholder icon, on a button that opens the shared emoji picker.
 * The component keeps no choice of its own: a picked emoji goes out through onInputChange and
 * comes back as value. The picker is shared by the app, so it is given this button as its anchor
 * on opening and told to forget it on unmount.
 */
import {type Ref, useEffect, useRef} from 'react';
import {type PressableInstance, View} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {Tooltip} from '@/components/kit/overlays/Tooltip';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useMergedRefs} from '@/hooks/react/useMergedRefs';
import {EmojiPickerAction} from '@/libs/ui/EmojiPickerAction';

const ICONS = ['DownArrow', 'Emoji'] as const;
const {ANCHOR_ORIGIN_HORIZONTAL, ANCHOR_ORIGIN_VERTICAL} = CONST.MODAL;
const BELOW = {horizontal: ANCHOR_ORIGIN_HORIZONTAL.LEFT, vertical: ANCHOR_ORIGIN_VERTICAL.TOP, shiftVertical: 4};

type EmojiPickerButtonDropdownProps = {
    /** The chosen emoji, or an empty text. */
    value?: string;
    /**
     * StatusPage passes neither this nor value by hand, as it renders the input through
     * InputWrapper. Both are optional, so a press without a handler still opens the picker.
     */
    onInputChange?: (emoji: string) => void;
    ref?: Ref<PressableInstance>;
};

/** An input of a form that holds one emoji. */
export function EmojiPickerButtonDropdown({value, onInputChange, ref}: EmojiPickerButtonDropdownProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const button = useRef<PressableInstance>(null);
    // The picker needs the button as its anchor and the caller may want the same instance, so one
    // ref fills both.
    const joinedRef = useMergedRefs(button, ref);
    const label = translate('statusPage.emoji');

    // The effect does nothing on mount: it returns the reset function uncalled, and React runs it
    // as the cleanup on unmount.
    useEffect(() => EmojiPickerAction.resetEmojiPopoverAnchor, []);

    // Screen readers hear the emoji after the label, since the label alone would not tell which
    // one is chosen.
    return (
        <Tooltip text={label}>
            <PressableWithoutFeedback
                ref={joinedRef}
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={value ? `${label}, ${value}` : label}
                style={[styles.flexRow, styles.alignItemsCenter, styles.gap1, styles.pv3]}
                onPress={() =>
                    EmojiPickerAction.showEmojiPicker({
                        onEmojiSelected: (emoji) => onInputChange?.(emoji),
                        emojiPopoverAnchor: button,
                        anchorOrigin: BELOW,
                        activeEmoji: value,
                    })
                }
            >
                {value ? <Text style={styles.textHeadline}>{value}</Text> : <Icon src={icons.Emoji} fill={theme.icon} />}
                <View>
                    <Icon src={icons.DownArrow} fill={theme.icon} small />
                </View>
            </PressableWithoutFeedback>
        </Tooltip>
    );
}
