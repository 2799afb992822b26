/*
 * Lists the described keyboard shortcuts, each with its text on one side and its keys drawn as
 * caps on the other. The combinations are worked out once, when the module loads, with the
 * modifiers that fit the platform. Names that depend on the language are put in at each render, so
 * the module-level list holds untranslated names and must stay free of translated text.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {KeyboardShortcut} from '@/libs/ui/KeyboardShortcut';
import type {SCREENS} from '@/SCREENS';

/** Keys that need no explanation, such as the arrows, have no description. */
const SHORTCUTS = Object.values(CONST.KEYBOARD_SHORTCUTS).flatMap(({shortcutKey, modifiers, descriptionKey}) =>
    descriptionKey
        ? [{descriptionKey, keys: KeyboardShortcut.getDisplayName(shortcutKey, KeyboardShortcut.getPlatformEquivalentForKeys(modifiers)).split(' + ')}]
        : [],
);

/**
 * These display names serve as lookup keys below, so they have to match the parts that
 * getDisplayName produces. A part that doesn't match is shown untranslated.
 */
const {CTRL, SHIFT} = CONST.KEYBOARD_SHORTCUT_KEY_DISPLAY_NAME;
/**
 * Padding and border take 18 of the minimum width (2 × 8 + 2 × 1), which leaves 10 for the text. A
 * narrow letter such as "I" therefore still gets a cap of 28, while a longer name widens its own.
 */
const KEY_CAP = {borderRadius: 6, borderWidth: 1, minWidth: 28, paddingHorizontal: 8, paddingVertical: 3} as const;

/** The key combinations that work anywhere in the app. */
export function KeyboardShortcutsPage({route}: {route: ScreenRoute<typeof SCREENS.KEYBOARD_SHORTCUTS.ROOT>}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();

    // Built during render because translate follows the chosen language.
    const printed: Readonly<Record<string, string>> = {
        [CTRL]: translate('keyboardShortcutsPage.keys.ctrl'),
        [SHIFT]: translate('keyboardShortcutsPage.keys.shift'),
    };
    // Only the two modifiers above have an entry; a letter or another key falls through to its own
    // name. A combination of CTRL, SHIFT and "K" thus gets two translated caps and a plain "K".
    const shortcuts = SHORTCUTS.map(({descriptionKey, keys}) => ({descriptionKey, keys: keys.map((key) => printed[key] ?? key)}));

    // Rows are keyed by descriptionKey and caps by their printed name, so neither may occur twice
    // among its siblings. The caps form one accessible group whose label joins them again with " +
    // ", so that a screen reader gets the combination as a whole.
    return (
        <ScreenWrapper testID="KeyboardShortcutsPage">
            <HeaderWithBackButton title={translate('keyboardShortcutsPage.title')} onBackButtonPress={() => Navigation.goBack(route.params?.backTo)} />
            <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph5, styles.pb5]}>
                <Text style={[styles.textSupporting, styles.mb3]}>{translate('keyboardShortcutsPage.subtitle')}</Text>
                {shortcuts.map(({descriptionKey, keys}) => (
                    <View
                        key={descriptionKey}
                        style={[styles.flexRow, styles.alignItemsCenter, styles.justifyContentBetween, styles.gap3, styles.pv3, styles.borderBottom]}
                    >
                        <Text style={styles.flexShrink1}>{translate(`keyboardShortcutsPage.shortcuts.${descriptionKey}`)}</Text>
                        <View style={[styles.flexRow, styles.gap1]} accessible role="group" accessibilityLabel={keys.join(' + ')}>
                            {keys.map((key) => (
                                <View key={key} style={[KEY_CAP, {backgroundColor: theme.highlightBG, borderColor: theme.border}]}>
                                    <Text style={[styles.textLabel, styles.textStrong, styles.textAlignCenter]}>{key}</Text>
                                </View>
                            ))}
                        </View>
                    </View>
                ))}
            </ScrollView>
        </ScreenWrapper>
    );
}
