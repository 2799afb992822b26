/*
 * Builds the text of the dialog that names refused files: the reason, then the names, one on each
 * line. `useFilesValidation` groups the files into a `Refusal` and looks up the reason; here the
 * error code only decides what is added to it.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {getGap, joinTexts} from '@/common/joinTexts';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {FileValidationError} from '@/libs/ui/files';

const {WRONG_FILE_TYPE, WRONG_FILE_TYPE_MULTIPLE, MAX_FILE_LIMIT_EXCEEDED} = CONST.FILE_VALIDATION_ERRORS;

/** The files of a choice that were refused for the same reason. */
export type Refusal = {error: FileValidationError; fileExtension?: string; names: string[]};

/**
 * After too many files a sentence is added to the reason, after a wrong type a link to the help
 * page, and after other errors nothing.
 */
export function RefusalPrompt({refusal: {error, names}, reason}: {refusal: Refusal; reason: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Needed twice, as the link's text and to work out the gap before it.
    const learnMore = translate('attachmentPicker.learnMoreAboutSupportedFiles');
    // The dialog stays open from one reason to the next, so a screen reader has to be told.
    return (
        <View aria-live="polite" style={styles.gap3}>
            <Text style={styles.textSupporting}>
                {joinTexts(reason, error === MAX_FILE_LIMIT_EXCEEDED && translate('attachmentPicker.leftOut'))}
                {(error === WRONG_FILE_TYPE || error === WRONG_FILE_TYPE_MULTIPLE) && (
                    <>
                        {getGap(reason, learnMore)}
                        <TextLink href={CONST.BULK_UPLOAD_HELP_URL}>{learnMore}</TextLink>
                    </>
                )}
            </Text>
            <Text style={styles.textStrong}>{names.join('\n')}</Text>
        </View>
    );
}
