/*
 * Shows a danger-coloured strip with a single button while the store is flagged as holding
 * imported state, and nothing otherwise. The flag comes from the store, so the strip comes and
 * goes with it.
 */
import {View} from 'react-native';
import {Button} from '@/components/kit/buttons/Button';
import {useSafeAreaInsets} from '@/hooks/layout/useSafeAreaInsets';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {clearKorundAndResetApp} from '@/libs/actions/App';

/** Tells that the app shows the state of another device. A press leads back to the user's own. */
export function ImportedStateIndicator() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {top} = useSafeAreaInsets();
    const [isUsingImportedState] = useKorundWithSnapshot(KORUNDKEYS.IS_USING_IMPORTED_STATE);
    // A flag that was never set is undefined and counts as no import.
    if (!isUsingImportedState) {
        return null;
    }
    // The top inset is padding inside the coloured view, so the colour reaches up to the edge of
    // the screen while the button stays below the inset.
    return (
        <View style={[styles.buttonDanger, {paddingTop: top}]}>
            <Button
                danger
                small
                shouldRemoveLeftBorderRadius
                shouldRemoveRightBorderRadius
                text={translate('initialSettingsPage.troubleshoot.usingImportedState')}
                textStyles={styles.fontWeightNormal}
                onPress={() => clearKorundAndResetApp(true)}
            />
        </View>
    );
}
