/*
 * Shows how the app reports pending changes, errors, lost connection and success. The family is
 * marked offline as a whole, so the pending rows and the offline indicator stand under the same
 * condition. One sample expense row is wrapped in OfflineWithFeedback, and the examples vary just
 * the props of that wrapper.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {FormAlertWithSubmitButton} from '@/components/kit/forms/FormAlertWithSubmitButton';
import {DotIndicatorMessage} from '@/components/kit/status/DotIndicatorMessage';
import {InlineSystemMessage} from '@/components/kit/status/InlineSystemMessage';
import {MessagesRow} from '@/components/kit/status/MessagesRow';
import {OfflineIndicator} from '@/components/kit/status/OfflineIndicator';
import {OfflineWithFeedback, type OfflineWithFeedbackProps} from '@/components/kit/status/OfflineWithFeedback';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {Family} from '../types';

const {ADD, UPDATE, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const nothing = () => {};
const REFUSAL = {'1700000000000001': 'We couldn’t save this expense. Please try again later.'};
/**
 * The error here is an object with the source and file name of the receipt, where REFUSAL has
 * plain text under its key.
 */
const RECEIPT_ERROR = {'1700000000000001': {source: 'blob:receipt', filename: 'taxi.jpg', error: 'receipt'}};

/**
 * The props go to the wrapper alone and the row inside stays the same, so differences between the
 * examples come from OfflineWithFeedback. The children between the tags replace any passed in
 * props.
 */
function Expense(props: OfflineWithFeedbackProps) {
    const styles = useThemeStyles();
    return (
        <OfflineWithFeedback {...props}>
            <View style={[styles.flexRow, styles.justifyContentBetween, styles.highlightBG, styles.p4, styles.br3]}>
                <Text>Taxi to the airport</Text>
                <Text style={styles.textStrong}>$42.50</Text>
            </View>
        </OfflineWithFeedback>
    );
}

/**
 * The error examples combine a pending action with errors, as a refused change still has its
 * action. The handlers do nothing, so closing a message doesn't remove it from the constants.
 */
export const feedback: Family = {
    name: 'Feedback',
    isOffline: true,
    examples: [
        {name: 'Saved', render: () => <Expense />},
        {name: 'Added while offline', render: () => <Expense pendingAction={ADD} />},
        {name: 'Changed while offline', render: () => <Expense pendingAction={UPDATE} />},
        {name: 'Deleted while offline', render: () => <Expense pendingAction={DELETE} />},
        {name: 'Refused', render: () => <Expense pendingAction={UPDATE} errors={REFUSAL} onClose={nothing} />},
        {
            name: 'A receipt that could not be sent',
            // Passes dismissError besides onClose, which the plain refusal goes without.
            render: () => <Expense pendingAction={ADD} errors={RECEIPT_ERROR} onClose={nothing} dismissError={nothing} />,
        },
        {name: 'Offline', render: () => <OfflineIndicator />},
        {
            name: 'A form that needs the connection',
            render: () => <FormAlertWithSubmitButton buttonText="Connect your bank" pressOnEnter={false} onSubmit={nothing} />,
        },
        {name: 'Success', render: () => <MessagesRow type="success" messages={{sent: 'We’ve sent you a new code.'}} onDismiss={nothing} />},
        {
            name: 'Several messages',
            // The second message contains an HTML link, so this example also covers markup within
            // a message.
            render: () => (
                <DotIndicatorMessage
                    type="error"
                    messages={{'1': 'The date lies in the future.', '2': 'Choose a category or <a href="https://example.com">ask an admin</a>.'}}
                />
            ),
        },
        {name: 'Notice in a line', render: () => <InlineSystemMessage message="This report has been archived." />},
    ],
};
