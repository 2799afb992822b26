/*
 * Draws the receipt step of an expense, as a camera or, where the permission status is
 * 'unavailable', as a drop zone. Picked and dropped files pass through `validateFiles`, whose hook
 * was given `setReceiptFilesAndNavigate` to go on with. A single photo goes to that function
 * directly, while photos taken in a row already lie on their drafts and need only `goOn`. The
 * elements of the validation and the location question stand outside this choice, so both forms of
 * the step share them.
 */
import {CONST} from '@/CONST';
import {AttachmentPicker} from '@/components/kit/files/AttachmentPicker';
import {DragAndDropProvider} from '@/components/kit/files/DragAndDrop';
import {useFilesValidation} from '@/components/kit/files/useFilesValidation';
import {useLocalize} from '@/hooks/look/useLocalize';
import {cleanFileObject, getFileItems, getFilesFromClipboardEvent} from '@/libs/ui/files';
import {type StepProps, StepScreen, withStep} from '../frame';
import {CameraScan} from './CameraScan';
import {ReceiptDropZone} from './ReceiptDropZone';
import {useCameraPermission} from './useCameraPermission';
import {useScanStep} from './useScanStep';

const {MAX_FILE_LIMIT, RECEIPT_ALLOWED_FILE_TYPES} = CONST.API_ATTACHMENT_VALIDATIONS;

export const IOURequestStepScan = withStep(function IOURequestStepScan({step}: StepProps) {
    const {translate} = useLocalize();
    const {status, askForPermissions} = useCameraPermission();
    const {acceptsMultipleFiles, setReceiptFilesAndNavigate, goOn, locationModal} = useScanStep(step);
    const {validateFiles, validationElements} = useFilesValidation(setReceiptFilesAndNavigate);

    const takeDrop = (event: DragEvent) => {
        // An undefined end keeps the whole list, and an end of 1 keeps the first file: of three
        // files dropped on a step that takes one, the first is validated.
        const files = getFilesFromClipboardEvent(event).slice(0, acceptsMultipleFiles ? undefined : 1);
        validateFiles(files.map(cleanFileObject), getFileItems(event));
    };

    return (
        <StepScreen step={step} headerTitle={translate('common.receipt')} testID="IOURequestStepScan">
            <AttachmentPicker acceptedFileTypes={RECEIPT_ALLOWED_FILE_TYPES} fileLimit={acceptsMultipleFiles ? MAX_FILE_LIMIT : 1} shouldValidateImage={false}>
                {({openPicker}) => {
                    const pick = () => openPicker({onPicked: validateFiles});
                    // A status that is still undefined leads to the camera step, which shows that
                    // it is starting, and not to the drop zone.
                    return status === 'unavailable' ? (
                        <DragAndDropProvider>
                            <ReceiptDropZone acceptsMultipleFiles={acceptsMultipleFiles} onPick={pick} onDrop={takeDrop} />
                        </DragAndDropProvider>
                    ) : (
                        <CameraScan
                            reportID={step.reportID}
                            status={status}
                            canUseMultiScan={acceptsMultipleFiles}
                            askForPermissions={askForPermissions}
                            onPick={pick}
                            onPhoto={(file) => setReceiptFilesAndNavigate([file])}
                            onSubmit={goOn}
                        />
                    );
                }}
            </AttachmentPicker>
            {validationElements}
            {locationModal}
        </StepScreen>
    );
});
