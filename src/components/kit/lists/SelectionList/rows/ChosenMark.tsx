import {Icon} from '@/components/kit/basics/Icon';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {LedgerraIcons} from '@/styles';

/** The tick at the end of the chosen row, in a list where a press chooses at once. */
export function ChosenMark() {
    const theme = useTheme();
    const styles = useThemeStyles();
    return <Icon src={LedgerraIcons.Checkmark} fill={theme.iconSuccessFill} width={20} height={20} additionalStyles={styles.ml3} />;
}
