/*
 * Shows the older encoding in which the imported file was read and lets the user pick another,
 * which reads the same file again. Both the file's address and the present encoding come from the
 * stored spreadsheet, so the choice shown follows the record and not the click. Only the message
 * of a failed reading is kept here.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {ButtonWithDropdownMenu} from '@/components/kit/buttons/ButtonWithDropdownMenu';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import type {PlainTranslationKey} from '@/languages';
import {OLD_ENCODINGS, type OldEncoding} from '@/platform/spreadsheets';
import {readInEncoding} from './readImportedFile';

/**
 * Typed as a full record, so an encoding added to OLD_ENCODINGS won't compile until it has a name
 * here.
 */
const NAMES: Readonly<Record<OldEncoding, PlainTranslationKey>> = {
    'windows-1252': 'spreadsheet.encodings.western',
    'windows-1250': 'spreadsheet.encodings.central',
    shift_jis: 'spreadsheet.encodings.japanese',
    gb18030: 'spreadsheet.encodings.chinese',
    macintosh: 'spreadsheet.encodings.mac',
};

/** Older programs write texts that don't tell what their letters are. Whoever sees wrong ones here can say where the file comes from. */
export function EncodingChoice() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The selector takes just the two fields that are needed and passes on undefined while no
    // spreadsheet is stored.
    const [file] = useKorund(KORUNDKEYS.IMPORTED_SPREADSHEET, {
        selector: (spreadsheet) => spreadsheet && {address: spreadsheet.fileURI ?? '', encoding: spreadsheet.encoding},
    });
    const [fault, setFault] = useState<string>();
    // Searching the list also narrows the stored value to OldEncoding, which NAMES needs as its
    // key. An encoding that isn't listed gives undefined, and then nothing is shown.
    const chosen = OLD_ENCODINGS.find((encoding) => encoding === file?.encoding);
    // This return has to stay below the hooks, since React needs them called in the same order at
    // each render.
    if (!file || !chosen) {
        return null;
    }
    return (
        <View style={styles.gap2}>
            <Text style={styles.textSupportingNormal}>{translate('spreadsheet.encoding')}</Text>
            <ButtonWithDropdownMenu
                // The button has no action of its own
                onPress={() => {}}
                isSplitButton={false}
                buttonSize={CONST.DROPDOWN_BUTTON_SIZE.SMALL}
                success={false}
                customText={translate(NAMES[chosen])}
                defaultSelectedIndex={OLD_ENCODINGS.indexOf(chosen)}
                shouldShowSelectedItemCheck
                wrapperStyle={styles.alignSelfStart}
                options={OLD_ENCODINGS.map((encoding) => ({
                    value: encoding,
                    text: translate(NAMES[encoding]),
                    // A reading that ends without a fault gives undefined here, which also takes
                    // away the message of an earlier failed try.
                    onSelected: async () => setFault((await readInEncoding(file.address, encoding, translate))?.prompt),
                }))}
            />
            <FormHelpMessage message={fault} />
        </View>
    );
}
