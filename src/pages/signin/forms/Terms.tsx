import {MessageText} from '@/components/MessageText';
import {useLocalize} from '@/hooks/useLocalize';
import {useThemeStyles} from '@/hooks/useThemeStyles';

export function Terms() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return <MessageText isHTML message={translate('termsOfUse.terms')} style={styles.textMicroSupporting} />;
}
