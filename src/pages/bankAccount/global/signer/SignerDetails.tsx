/*
 * Runs the questions about a signer as a StepsPage, with the short or the full step list by
 * `isShort`, and opens it at the first question that has no answer yet. The draft of the form at
 * `formID` supplies the answers for that search. Props that aren't for the page itself travel on
 * to the steps as `stepProps`, while the caller decides through `onFinish` and `onLeave` what
 * follows.
 */
import {useState} from 'react';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {draftKeyOf} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {StepsPage, type StepsPageProps} from '@/pages/frames/StepsPage';
import {readPapers} from '../papers/papers';
import {ALL_DETAILS, SHORT_DETAILS, type SignerForm, type SignerStepProps} from './detailSteps';
import {getNeededDocumentsStatusForSignerInfo, listSignerPapers, SIGNER_QUESTIONS} from './signerValues';

type SignerDetailsProps = SignerStepProps &
    Pick<StepsPageProps<SignerForm, SignerStepProps>, 'onFinish' | 'onLeave' | 'startStepIndex' | 'stepNames' | 'testID'>;

/** The first question that is open, or the summary. A state isn't asked for everywhere. */
function findOpenQuestion({currency, country, formID, isShort}: Pick<SignerStepProps, 'currency' | 'country' | 'formID' | 'isShort'>): number {
    const draft = Korund.get(draftKeyOf(formID));
    const {name, jobTitle, dateOfBirth, address} = SIGNER_QUESTIONS;
    const [street, city, , zipCode] = address;
    // The index found in this list is used as a step index, so its order must match that of the
    // step lists. A group is open as soon as one of its inputs is empty.
    const questions: ReadonlyArray<readonly string[]> = isShort ? [jobTitle] : [name, jobTitle, dateOfBirth, [street, city, zipCode]];
    const hasPapers =
        listSignerPapers(currency, country).every(({inputID}) => readPapers(Reflect.get(draft ?? {}, inputID)).length > 0) &&
        (!getNeededDocumentsStatusForSignerInfo(currency, country).isPRDAndFSGNeeded || !!draft?.downloadedPDSandFSG);
    const firstOpen = questions.findIndex((inputIDs) => inputIDs.some((inputID) => !Reflect.get(draft ?? {}, inputID)));
    // With all four groups answered, 4 is the papers step and 5 the summary. In the short list,
    // with its single group, the same sum gives 1 and 2.
    return firstOpen < 0 ? questions.length + Number(hasPapers) : firstOpen;
}

/** The questions about somebody who signs for the company, and their papers. */
export function SignerDetails({testID, onFinish, onLeave, startStepIndex, stepNames, ...stepProps}: SignerDetailsProps) {
    const {translate} = useLocalize();
    const {currency, country, formID, isShort} = stepProps;
    const openQuestion = useComputed(() => findOpenQuestion({currency, country, formID, isShort}), [currency, country, formID, isShort]);
    // Later answers don't lead away from the question that is being answered.
    const [startFrom] = useState(openQuestion);
    return (
        <StepsPage<SignerForm, SignerStepProps>
            testID={testID}
            title={translate('signerInfoStep.signerInfo')}
            formID={stepProps.formID}
            stepNames={stepNames}
            startStepIndex={startStepIndex}
            steps={stepProps.isShort ? SHORT_DETAILS : ALL_DETAILS}
            stepProps={stepProps}
            startFrom={startFrom}
            onFinish={onFinish}
            onLeave={onLeave}
        />
    );
}
