/*
 * Shows the owners collected so far and lets the user reopen one of them or confirm them all. The
 * rows come from ownerKeys, while the texts in them are read from the form draft, so the list
 * holds no answers of its own. A press on a row hands its key to onOpen, and the button in the
 * footer calls onSubmit. The error from useSetUp is shown above that button.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {SET_UP_FORM, useSetUp} from '../../form/useSetUp';
import {getValuesForOwner, readPercentage} from './ownerValues';

/**
 * The parent decides who is in the list and in what order, and isLoading both locks the rows and
 * marks the button as busy.
 */
type BeneficialOwnersListProps = {
    companyName: string;
    ownerKeys: readonly string[];
    isLoading: boolean;
    onOpen: (ownerKey: string) => void;
    onSubmit: () => void;
};

/** Everybody who will be named to the bank. */
export function BeneficialOwnersList({companyName, ownerKeys, isLoading, onOpen, onSubmit}: BeneficialOwnersListProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Being offline blocks only the confirmation; the rows can still be opened.
    const {isOffline} = useNetwork();
    const {error} = useSetUp();
    const [draft] = useKorund(KORUNDKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT);
    return (
        <View style={styles.flex1}>
            <ScrollView style={styles.flex1}>
                <Text role={CONST.ROLE.HEADER} aria-level={2} style={[styles.textHeadlineLineHeightXXL, styles.ph5, styles.mb3]}>
                    {translate('beneficialOwnerInfoStep.listOfOwners', {companyName})}
                </Text>
                {ownerKeys.map((ownerKey) => {
                    // The typed percentage is normalized for display, so "33,3" is shown as 33.3.
                    // Text that can't be read gives NaN, which the || turns into an empty string
                    // instead of printing "NaN".
                    const {firstName, lastName, ownershipPercentage} = getValuesForOwner(ownerKey, draft);
                    return (
                        <MenuItem
                            key={ownerKey}
                            icon="User"
                            title={`${firstName} ${lastName}`}
                            description={translate('ownershipInfoStep.percentageOwned', String(readPercentage(ownershipPercentage) || ''))}
                            shouldShowRightIcon
                            disabled={isLoading}
                            shouldGreyOutWhenDisabled={false}
                            onPress={() => onOpen(ownerKey)}
                            forwardedFSClass={SET_UP_FORM.forwardedFSClass}
                        />
                    );
                })}
            </ScrollView>
            <FixedFooter style={[styles.pt3, styles.gap3]}>
                <FormHelpMessage message={error} />
                <Button success large pressOnEnter text={translate('common.confirm')} isLoading={isLoading} isDisabled={isOffline} onPress={onSubmit} />
            </FixedFooter>
        </View>
    );
}
