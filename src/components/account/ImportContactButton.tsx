import {View} from 'react-native';
import {endSentence, getGap} from '@/common/joinTexts';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {goToSettings} from '@/libs/actions/App';
import {canRequestContactPermission, requestContactPermission} from '@/libs/services/ContactImport';

type ImportContactButtonProps = {
    showImportContacts?: boolean;
    /** The list shows this text because it has found nobody. */
    inputHelperText?: string;
    isInSearch?: boolean;
};

/** The system's settings know nothing of an address book for which nobody has been asked yet. */
async function openAddressBook(): Promise<void> {
    if (await canRequestContactPermission()) {
        await requestContactPermission();
    } else {
        goToSettings();
    }
}

/** Opens the address book to the app, for somebody who didn't want that before. */
export function ImportContactButton({showImportContacts, inputHelperText, isInSearch = false}: ImportContactButtonProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    if (!showImportContacts || !inputHelperText) {
        return null;
    }
    const [nobody, title, purpose] = [
        isInSearch ? endSentence(translate('common.noResultsFound')) : '',
        translate('contact.importContactsTitle'),
        translate('contact.importContactsExplanation'),
    ];
    return (
        <View style={[styles.ph5, styles.pb5]}>
            <Text style={styles.textLabelSupporting}>
                {nobody + getGap(nobody, title)}
                <TextLink style={styles.textLabelSupporting} onPress={openAddressBook}>
                    {title}
                </TextLink>
                {getGap(title, purpose) + purpose}
            </Text>
        </View>
    );
}
