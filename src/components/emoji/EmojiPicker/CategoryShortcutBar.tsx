/*
 * Shows a row of icon buttons, one for each category header of the emoji grid. The bar keeps no
 * category of its own: the parent tells which one is current, which decides the colour and the Tab
 * stop, and learns from a press where in the grid the header stands. The props for moving between
 * the buttons by keyboard come from useControlGroupKeys.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Tooltip} from '@/components/kit/overlays/Tooltip';
import {type GenericPressableProps, PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useControlGroupKeys} from '@/hooks/input/useControlGroupKeys';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {EmojiCategory, HeaderEmoji} from '@/libs/text/EmojiUtils';
import {getButtonState} from '@/libs/ui/getButtonState';
import type {PlacedHeader} from './grid';

type CategoryShortcutButtonProps = Pick<HeaderEmoji, 'code' | 'icon'> &
    Pick<GenericPressableProps, 'onPress' | 'onFocus' | 'onBlur' | 'ref'> & {isCurrent: boolean};

/**
 * The remaining props are spread first, so the role, label and tabIndex set here win over whatever
 * the parent passes. Only the current category has a tabIndex of 0, which makes the bar at most
 * one stop for the Tab key.
 */
function CategoryShortcutButton({code, icon, isCurrent, ...props}: CategoryShortcutButtonProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons([icon]);
    // Serves as both tooltip and label, since the button shows nothing but an icon.
    const name = translate(`emojiPicker.headers.${code}`);
    return (
        <Tooltip text={name} shiftVertical={-4}>
            <PressableWithoutFeedback
                {...props}
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={name}
                sentryLabel={CONST.SENTRY_LABEL.EMOJI_PICKER.CATEGORY_SHORTCUT}
                tabIndex={isCurrent ? 0 : -1}
                style={({pressed}) => [styles.categoryShortcutButton, StyleUtils.getButtonBackgroundColorStyle(getButtonState(false, pressed))]}
                hoverStyle={styles.emojiItemHighlighted}
            >
                <Icon src={icons[icon]} fill={isCurrent ? theme.iconSuccessFill : theme.icon} />
            </PressableWithoutFeedback>
        </Tooltip>
    );
}

type CategoryShortcutBarProps = {
    headerEmojis: readonly PlacedHeader[];
    currentCategory: EmojiCategory | undefined;
    /** Gets the place of the header in the grid. */
    onPress: (index: number) => void;
};

export function CategoryShortcutBar({headerEmojis, currentCategory, onPress}: CategoryShortcutBarProps) {
    const styles = useThemeStyles();
    // Counts buttons, not grid entries. If the second header stands at entry 40, its place for the
    // keys is 1, while its press hands 40 to onPress.
    const {getControlProps} = useControlGroupKeys({count: headerEmojis.length});
    return (
        <View style={[styles.flexRow, styles.ph3]}>
            {headerEmojis.map(({code, icon, index}, place) => (
                <CategoryShortcutButton
                    key={`categoryShortcut${index}`}
                    {...getControlProps(place)}
                    code={code}
                    icon={icon}
                    isCurrent={code === currentCategory}
                    onPress={() => onPress(index)}
                />
            ))}
        </View>
    );
}
