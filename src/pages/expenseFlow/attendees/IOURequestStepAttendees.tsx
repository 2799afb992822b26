import {useState} from 'react';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {hasSameItems} from '@/korund';
import {setMoneyRequestAttendees, updateMoneyRequestAttendees} from '@/libs/actions/IOU';
import {getAttendees} from '@/libs/model/TransactionUtils';
import {leaveStep, type StepProps, StepScreen, saveField, useRestartOnReceiptFailure, withStep} from '../frame';
import {applyChoice} from './attendeeOptions';
import {RequestAttendeeSelector} from './RequestAttendeeSelector';

function AttendeesStep({step}: StepProps) {
    const {action, iouType, reportID, transaction} = step;
    const {translate} = useLocalize();
    useRestartOnReceiptFailure(transaction, reportID, iouType, action);
    const present = useComputed(() => getAttendees(transaction), [transaction]);
    const [before] = useState(present);
    const [attendees, setAttendees] = useState(before);

    const save = () => {
        if (attendees.length === 0) {
            return;
        }
        if (!hasSameItems(attendees, before)) {
            const changed = applyChoice(present, before, attendees);
            saveField(step, {
                draft: (transactionID) => setMoneyRequestAttendees(transactionID, changed, true),
                saved: ({transactionID, transactionThreadReportID}) => updateMoneyRequestAttendees(transactionID, transactionThreadReportID, changed),
                splitDraft: {attendees: changed},
            });
        }
        leaveStep(step);
    };

    return (
        <StepScreen step={step} headerTitle={translate('iou.attendees')} testID="IOURequestStepAttendees">
            <RequestAttendeeSelector attendees={attendees} iouType={iouType} onAttendeesAdded={setAttendees} onFinish={save} />
        </StepScreen>
    );
}

export const IOURequestStepAttendees = withStep(AttendeesStep);
