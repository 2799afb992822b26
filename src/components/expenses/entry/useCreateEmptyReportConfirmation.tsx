/*
 * Holds the state of a confirmation dialog and returns it with the function that opens it.
 * CreateReportConfirmationModal is a finished element and not a component, so a caller that does
 * not render it sees nothing when openCreateReportConfirmation runs. The checkbox state stays in
 * the hook until the user confirms, and is then handed to onConfirm as its argument.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {CheckboxWithLabel} from '@/components/kit/buttons/CheckboxWithLabel';
import {ConfirmModal} from '@/components/kit/overlays/ConfirmModal';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {getPolicy} from '@/libs/records/policies';

type CreateEmptyReportConfirmation = {
    policyID?: string;
    /** Without it, the name that the workspace has. */
    policyName?: string;
    onConfirm: (shouldDismissEmptyReportsConfirmation: boolean) => void;
    onCancel?: () => void;
};

/** Asks before a second empty report is made in a workspace. The caller draws the dialog in its own screen. */
export function useCreateEmptyReportConfirmation({policyID, policyName, onConfirm, onCancel}: CreateEmptyReportConfirmation) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [isVisible, setIsVisible] = useState(false);
    const [shouldDismiss, setShouldDismiss] = useState(false);
    // An empty policyName falls through as well, because of ||, and the stored name of the policy
    // is used.
    const workspaceName = useComputed(() => policyName || getPolicy(policyID)?.name || '', [policyID, policyName]);

    return {
        openCreateReportConfirmation: () => {
            // Clears a tick that was left from an earlier opening that ended in cancel, so each
            // opening starts unticked.
            setShouldDismiss(false);
            setIsVisible(true);
        },
        CreateReportConfirmationModal: (
            <ConfirmModal
                isVisible={isVisible}
                title={translate('expenseEntry.emptyReport.title')}
                prompt={
                    <View style={styles.gap4}>
                        <Text>{translate('expenseEntry.emptyReport.prompt', {workspaceName})}</Text>
                        <CheckboxWithLabel label={translate('expenseEntry.emptyReport.dontAskAgain')} value={shouldDismiss} onInputChange={setShouldDismiss} />
                    </View>
                }
                confirmText={translate('report.newReport.createReport')}
                cancelText={translate('common.cancel')}
                onConfirm={() => {
                    setIsVisible(false);
                    // Reads the value of the render that drew the button. A confirm that comes
                    // after the closed state was drawn finds false and does not make a second
                    // report.
                    if (isVisible) {
                        onConfirm(shouldDismiss);
                    }
                }}
                onCancel={() => {
                    setIsVisible(false);
                    // The tick is not passed on here, so cancelling cannot switch the question
                    // off.
                    onCancel?.();
                }}
            />
        ),
    };
}
