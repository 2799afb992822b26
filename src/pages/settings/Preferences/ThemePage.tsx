import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {RadioListItem, SelectionList} from '@/components/kit/lists/SelectionList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {updateTheme} from '@/libs/actions/Theme';
import {Navigation} from '@/libs/Navigation';
import {getThemeTextKey, THEMES} from './themes';

export function ThemePage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [currentTheme] = useKorundWithSnapshot(KORUNDKEYS.PREFERRED_THEME);
    const selectedTheme = currentTheme ?? CONST.THEME.DEFAULT;
    const rows = THEMES.map((theme) => ({value: theme, keyForList: theme, text: translate(getThemeTextKey(theme)), isSelected: theme === selectedTheme}));
    return (
        <ScreenWrapper testID="ThemePage">
            <HeaderWithBackButton title={translate('preferencesPage.theme')} />
            <Text style={[styles.textSupporting, styles.ph5, styles.mb4]}>{translate('themePage.chooseTheme')}</Text>
            <SelectionList
                data={rows}
                ListItem={RadioListItem}
                initiallyFocusedItemKey={selectedTheme}
                shouldSingleExecuteRowSelect
                onSelectRow={({value}) => {
                    updateTheme(value, currentTheme);
                    Navigation.goBack();
                }}
            />
        </ScreenWrapper>
    );
}
