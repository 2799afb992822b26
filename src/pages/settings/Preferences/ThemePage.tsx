import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {updateTheme} from '@/libs/actions/Theme';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';
import {getThemeTextKey, THEMES} from './themes';

export function ThemePage() {
    const {translate} = useLocalize();
    const [storedTheme] = useKorundWithSnapshot(KORUNDKEYS.PREFERRED_THEME);
    return (
        <SelectionScreen
            testID="ThemePage"
            title={translate('preferencesPage.theme')}
            text={translate('themePage.chooseTheme')}
            choices={THEMES.map((theme) => ({value: theme, label: translate(getThemeTextKey(theme))}))}
            value={storedTheme ?? CONST.THEME.DEFAULT}
            isDefault={!storedTheme}
            onChoose={(theme) => updateTheme(theme, storedTheme)}
        />
    );
}
