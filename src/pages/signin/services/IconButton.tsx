/*
 * Draws a round-trip-free button for one sign-in provider: the provider picks an icon and a label
 * from a table, and the press is handed to the caller. The Apple and Google components use it, so
 * both look and react alike, and neither the token nor the sign-in is known here.
 */
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {PressableWithoutFeedback, type PressHandler} from '@/components/kit/wrappers/Pressable';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {ValueOf} from '@/types';

/**
 * Kept outside the component, so the hook gets the same array on every render. An icon used in
 * `PROVIDERS` has to be named here too.
 */
const ICON_NAMES = ['AppleLogo', 'GoogleLogo'] as const;
/**
 * Used for width and height alike, which keeps the mark square.
 */
const ICON_SIZE = 40;

/**
 * The button reads its entry without a fallback, so a provider added to `SIGN_IN_METHOD` needs an
 * entry here as well. Labels are translation keys and are translated on render.
 */
const PROVIDERS = {
    [CONST.SIGN_IN_METHOD.APPLE]: {icon: 'AppleLogo', accessibilityLabel: 'common.signInWithApple'},
    [CONST.SIGN_IN_METHOD.GOOGLE]: {icon: 'GoogleLogo', accessibilityLabel: 'common.signInWithGoogle'},
} as const;

type IconButtonProps = {
    provider: ValueOf<typeof CONST.SIGN_IN_METHOD>;
    onPress?: PressHandler;
    isDisabled?: boolean;
};

/** The mark of an outside service with which people can sign in. */
export function IconButton({provider, onPress = () => {}, isDisabled = false}: IconButtonProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICON_NAMES);
    const {icon, accessibilityLabel} = PROVIDERS[provider];

    // Later styles win over earlier ones, so a button that is both hovered and pressed shows the
    // pressed background. The disabled style comes on top of either.
    return (
        <PressableWithoutFeedback
            role={CONST.ROLE.BUTTON}
            accessibilityLabel={translate(accessibilityLabel)}
            disabled={isDisabled}
            onPress={onPress}
            style={({hovered, pressed}) => [
                styles.signInIconButton,
                hovered && {backgroundColor: theme.hoverComponentBG},
                pressed && {backgroundColor: theme.activeComponentBG},
                isDisabled && styles.buttonOpacityDisabled,
            ]}
        >
            <Icon src={icons[icon]} width={ICON_SIZE} height={ICON_SIZE} fill={theme.text} />
        </PressableWithoutFeedback>
    );
}
