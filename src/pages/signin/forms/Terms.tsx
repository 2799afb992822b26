/*
 * Shows the translated terms of use as HTML in micro supporting text, and holds no state of its
 * own.
 */
import {MessageText} from '@/components/kit/basics/MessageText';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

export function Terms() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return <MessageText isHTML message={translate('termsOfUse.terms')} style={styles.textMicroSupporting} />;
}
