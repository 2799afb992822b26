/*
 * Takes one spreadsheet from the file picker or from a drop, has it read and then moves on to the
 * next step. Both ways end in `readFile`, which lets one reading run at a time and either shows a
 * fault in a dialog or navigates to `goTo`. Reading takes time, so a ref remembers whether the
 * user has left meanwhile, and a late result then leads nowhere. The importing page says through
 * its props which columns are needed and whether the file holds several levels of tags.
 */
import {useEffect, useRef, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {DragAndDropConsumer, DragAndDropProvider} from '@/components/kit/files/DragAndDrop';
import {DropZoneUI} from '@/components/kit/files/DropZoneUI';
import {FilePicker} from '@/components/kit/files/FilePicker';
import {ConfirmModal} from '@/components/kit/overlays/ConfirmModal';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {setImportedSpreadsheetIsImportingMultiLevelTags} from '@/libs/actions/Policy/coding';
import {Navigation} from '@/libs/Navigation';
import {formatList} from '@/libs/text/Localize';
import {cleanFileObject, getFilesFromClipboardEvent} from '@/libs/ui/files';
import {PanelPage} from '@/pages/frames/PanelPage';
import type {FileObject} from '@/types';
import {type FileFault, readImportedFile} from './readImportedFile';
import type {ColumnOption} from './types';

/**
 * Kept outside the component so that each render hands the same array to the hook that memoizes by
 * it.
 */
const PICTURES = ['SpreadsheetComputer'] as const;
const {ICON_HEIGHT, ICON_WIDTH} = CONST.IMPORT_SPREADSHEET;

type ImportSpreadsheetProps = {
    /** Where the back button leads. */
    backTo?: string;
    /** The next step, once the file has been read. */
    goTo: string;
    /**
     * Changes the texts and the accepted extensions, is passed on to the reader, and makes the
     * back button reset the stored flag.
     */
    isImportingMultiLevelTags?: boolean;
    /** What the columns of the file can hold. Those that it can't do without are named. */
    options?: readonly ColumnOption[];
};

/** Takes a spreadsheet, for every kind of list that can be imported. */
export function ImportSpreadsheet({backTo, goTo, isImportingMultiLevelTags = false, options = []}: ImportSpreadsheetProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate, preferredLocale = CONST.LOCALES.DEFAULT} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {SpreadsheetComputer} = useMemoizedLazyIllustrations(PICTURES);
    // Serves twice: it shows the button as loading, and it turns away a second file, which could
    // still be dropped while the first is being read.
    const [isReading, setIsReading] = useState(false);
    const [isDraggingOver, setIsDraggingOver] = useState(false);
    // Visibility is kept beside the texts instead of clearing the fault, so that title and prompt
    // stay in place while the dialog closes.
    const [fault, setFault] = useState<FileFault & {isVisible: boolean}>();
    // A ref and not state, because the `readFile` that is waiting belongs to an earlier render and
    // would go on seeing that render's value.
    const isLeft = useRef(false);
    // The ref is set back on mounting too: React may run the cleanup and then the effect again on
    // the same component, as Strict Mode does in development, and a value left at true would stop
    // every later navigation.
    useEffect(() => {
        isLeft.current = false;
        return () => {
            isLeft.current = true;
        };
    }, []);

    const readFile = async (file: FileObject) => {
        if (isReading) {
            return;
        }
        // Has to come before the wait, so that the page shows the loading state and refuses other
        // files during the reading.
        setIsReading(true);
        // Gives a fault when the file can't be used and nothing when it was read. The content
        // isn't returned here, so the next page has to get it elsewhere.
        const found = await readImportedFile(file, {translate, locale: preferredLocale, isImportingMultiLevelTags});
        setIsReading(false);
        if (found) {
            setFault({...found, isVisible: true});
        } else if (!isLeft.current) {
            // Reached only without a fault and while the user is still here. Otherwise someone who
            // went back during a long reading would be pulled forward again.
            Navigation.navigate(goTo);
        }
    };
    const goBack = () => {
        // Set by hand because the cleanup runs on unmounting, which may come later than the
        // navigation. A reading that ends in between must not navigate.
        isLeft.current = true;
        // The flag lives in the store and would outlast this page, so a later import of another
        // kind could find it still set.
        if (isImportingMultiLevelTags) {
            setImportedSpreadsheetIsImportingMultiLevelTags(false);
        }
        Navigation.goBack(backTo);
    };

    // The first text of each pair is for small screens and speaks of choosing only, the second
    // also of dragging.
    const hints = isImportingMultiLevelTags
        ? (['spreadsheet.chooseSpreadsheetMultiLevelTag', 'spreadsheet.dragAndDropMultiLevelTag'] as const)
        : (['spreadsheet.chooseSpreadsheet', 'spreadsheet.dragAndDrop'] as const);
    // Options not marked as required are left out. With three options of which two are required,
    // two names are listed, and with none the whole line is missing.
    const neededColumns = options.filter(({isRequired}) => isRequired).map(({text}) => translate(text));
    // The picker wants them with dots and commas: a list of csv and txt would become ".csv,.txt".
    const extensions = isImportingMultiLevelTags ? CONST.MULTILEVEL_TAG_ALLOWED_SPREADSHEET_EXTENSIONS : CONST.ALLOWED_SPREADSHEET_EXTENSIONS;

    // The usual content makes way while a file is dragged over the page, and DropZoneUI takes its
    // place.
    return (
        <PanelPage testID="ImportSpreadsheet" title={translate('spreadsheet.importSpreadsheet')} onBackButtonPress={goBack}>
            <DragAndDropProvider setIsDraggingOver={setIsDraggingOver}>
                {!isDraggingOver && (
                    <View style={[styles.uploadFileView, styles.m5]}>
                        <Icon src={SpreadsheetComputer} width={ICON_WIDTH} height={ICON_HEIGHT} />
                        <View style={[styles.gap2, styles.alignItemsCenter]}>
                            <Text role={CONST.ROLE.HEADER} aria-level={2} style={styles.textFileUpload}>
                                {translate(isImportingMultiLevelTags ? 'spreadsheet.import' : 'spreadsheet.upload')}
                            </Text>
                            <RenderHTML html={`<centered-text>${translate(hints[isSmallScreenWidth ? 0 : 1])}</centered-text>`} />
                            {neededColumns.length > 0 && (
                                <Text style={[styles.textSupporting, styles.textAlignCenter]}>
                                    {translate('spreadsheet.neededColumns', {columns: formatList(neededColumns)})}
                                </Text>
                            )}
                        </View>
                        <FilePicker acceptableFileTypes={extensions.map((extension) => `.${extension}`).join(',')}>
                            {({openPicker}) => (
                                <Button
                                    success
                                    text={translate('common.chooseFile')}
                                    accessibilityLabel={translate('common.chooseFile')}
                                    isLoading={isReading}
                                    onPress={() => openPicker({onPicked: readFile})}
                                />
                            )}
                        </FilePicker>
                    </View>
                )}
                <DragAndDropConsumer
                    onDrop={(event) => {
                        // Of several dropped files the first is taken and the others are ignored.
                        // A drop without files, such as dragged text, does nothing.
                        const [file] = getFilesFromClipboardEvent(event);
                        if (file) {
                            void readFile(cleanFileObject(file));
                        }
                    }}
                >
                    <DropZoneUI
                        icon={SpreadsheetComputer}
                        dropTitle={`${translate('common.dropTitle')}\n${translate('common.dropMessage')}`}
                        dropStyles={styles.fileDropOverlay}
                        dashedBorderStyles={styles.activeDropzoneDashedBorder(theme.reactionActiveText, true)}
                    />
                </DragAndDropConsumer>
            </DragAndDropProvider>
            <ConfirmModal
                isVisible={!!fault?.isVisible}
                title={fault?.title}
                prompt={fault?.prompt}
                confirmText={translate('common.close')}
                shouldShowCancelButton={false}
                shouldHandleNavigationBack
                onConfirm={() => setFault((shown) => shown && {...shown, isVisible: false})}
                onCancel={() => setFault((shown) => shown && {...shown, isVisible: false})}
            />
        </PanelPage>
    );
}
