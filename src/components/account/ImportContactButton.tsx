import {View} from 'react-native';
import {endSentence, getGap} from '@/common/joinTexts';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {goToSettings} from '@/libs/actions/App';

type ImportContactButtonProps = {
    showImportContacts?: boolean;
    /** The list shows this text because it has found nobody. */
    inputHelperText?: string;
    isInSearch?: boolean;
};

/** Leads to the system's settings, where the address book can be opened to the app. */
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
                <TextLink style={styles.textLabelSupporting} onPress={goToSettings}>
                    {title}
                </TextLink>
                {getGap(title, purpose) + purpose}
            </Text>
        </View>
    );
}
