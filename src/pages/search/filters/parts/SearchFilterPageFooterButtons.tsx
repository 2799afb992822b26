import {Button} from '@/components/kit/buttons/Button';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

type SearchFilterPageFooterButtonsProps = {resetChanges: () => void; applyChanges: () => void};

export function SearchFilterPageFooterButtons({resetChanges, applyChanges}: SearchFilterPageFooterButtonsProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <>
            <Button large style={styles.mt3} text={translate('common.reset')} onPress={resetChanges} />
            <Button large success pressOnEnter enterKeyEventListenerPriority={1} style={styles.mt3} text={translate('common.save')} onPress={applyChanges} />
        </>
    );
}
