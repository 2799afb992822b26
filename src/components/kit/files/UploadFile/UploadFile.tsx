/*
 * Shows the files a form has gathered, each with a button to remove it, and a button to add more.
 * The caller owns the list: `uploadedFiles` comes in, additions and removals go out through
 * `onUpload` and `onRemove`, and a row appears or leaves once the caller passes a new list. A
 * choice goes from `AttachmentPicker` to `addFiles` and through `checkNewFiles`, whose refusal is
 * the one thing kept here as state and shown under the button.
 */
import {useState} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {TextWithMiddleEllipsis} from '@/components/kit/basics/TextWithMiddleEllipsis';
import {Button} from '@/components/kit/buttons/Button';
import {AttachmentPicker} from '@/components/kit/files/AttachmentPicker';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {Translate} from '@/languages';
import {LedgerraIcons} from '@/styles';
import type {FileObject} from '@/types';
import {checkNewFiles, type UploadError, type UploadLimits} from './checkNewFiles';

/**
 * Bounds the picker and hides the button where the caller sets no `fileLimit`.
 */
const MANY_FILES = 100;

export type UploadFileProps = UploadLimits & {
    buttonText: string;
    /** Says more than the button's text, where several such buttons stand on a page. */
    accessibilityLabel?: string;
    uploadedFiles: readonly FileObject[];
    /** Gets the new files only. */
    onUpload: (files: FileObject[]) => void;
    /** Gets one of `uploadedFiles`. Two of them may have one name. */
    onRemove: (file: FileObject) => void;
    /** The form's change handler. */
    onInputChange?: (files: FileObject[]) => void;
    value?: readonly FileObject[];
    errorText?: string;
    style?: StyleProp<ViewStyle>;
};

/**
 * Each case narrows `error` to one member of the union, so that `translate` gets a key together
 * with the params that belong to it.
 */
function getErrorText(error: UploadError, translate: Translate): string {
    switch (error.key) {
        case 'attachmentPicker.sizeExceededWithValue':
            return translate(error.key, error.params);
        case 'attachmentPicker.tooManyFiles':
            return translate(error.key, error.params);
        default:
            return translate(error.key);
    }
}

/** Gathers documents for a form. */
export function UploadFile({
    buttonText,
    accessibilityLabel,
    uploadedFiles,
    onUpload,
    onRemove,
    onInputChange,
    errorText = '',
    style,
    totalFilesSizeLimit,
    fileLimit,
    acceptedFileTypes,
}: UploadFileProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [error, setError] = useState<UploadError>();

    // A choice is taken or refused as a whole: one file of a wrong type among five keeps out the
    // other four, and neither handler is called.
    const addFiles = (newFiles: FileObject[]) => {
        const result = checkNewFiles(uploadedFiles, newFiles, {totalFilesSizeLimit, fileLimit, acceptedFileTypes});
        if ('error' in result) {
            setError(result.error);
            return;
        }
        // The list may be empty, when each chosen file is already there.
        onInputChange?.(result.files);
        onUpload(result.files);
        // An accepted choice clears the refusal of an earlier one.
        setError(undefined);
    };
    // A limit of 0 is kept by `??`, so no button is drawn then. With a limit of 3 the button goes
    // once three files are there and returns when one is removed.
    const mostFiles = fileLimit ?? MANY_FILES;
    // The refusal of the last choice hides the form's own `errorText` until a choice is accepted.
    const message = error ? getErrorText(error, translate) : errorText;

    return (
        <View style={[styles.gap3, style]}>
            {uploadedFiles.map((file) => (
                <View key={`${file.name} ${file.size}`} style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.border, styles.ph3, styles.mnh13]}>
                    <Icon src="Attachment" fill={theme.icon} />
                    <View style={[styles.flex1, styles.mnw0]}>
                        <TextWithMiddleEllipsis text={file.name ?? ''} textStyle={styles.textStrong} />
                    </View>
                    <PressableWithFeedback
                        role="button"
                        accessibilityLabel={`${translate('common.remove')}: ${file.name}`}
                        onPress={() => onRemove(file)}
                        shouldUseAutoHitSlop
                        style={styles.br2}
                    >
                        <Icon src={LedgerraIcons.Close} fill={theme.icon} />
                    </PressableWithFeedback>
                </View>
            ))}
            {uploadedFiles.length < mostFiles && (
                <AttachmentPicker acceptedFileTypes={acceptedFileTypes} fileLimit={mostFiles}>
                    {({openPicker}) => (
                        <Button
                            medium
                            text={buttonText}
                            accessibilityLabel={accessibilityLabel}
                            style={styles.alignSelfStart}
                            onPress={() => openPicker({onPicked: addFiles})}
                        />
                    )}
                </AttachmentPicker>
            )}
            <FormHelpMessage message={message} />
        </View>
    );
}
