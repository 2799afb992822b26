/*
 * Lists everybody who will be named as an owner and lets the user confirm the list. Which owners
 * to show comes in through props as keys, and their names and addresses are looked up in the form
 * draft. Opening an owner and confirming are both handed back to the parent, so this component
 * changes no data itself. The loading state and the error are read from useSetUp.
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
import {ReimbursementAccountInputIDs} from '@/types/form';
import {SET_UP_FORM, useSetUp, useSubStepValues} from '../../form/useSetUp';
import {getValuesForBeneficialOwner} from './ownerValues';

/**
 * ownerKeys holds the other owners only. The user is told apart by isUserOwner, because their
 * details are kept with the personal answers.
 */
type OwnersListProps = {
    companyName: string;
    ownerKeys: readonly string[];
    isUserOwner: boolean;
    onOpen: (ownerKey: string) => void;
    onSubmit: () => void;
};

/** Everybody who will be named to the bank. */
export function OwnersList({companyName, ownerKeys, isUserOwner, onOpen, onSubmit}: OwnersListProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {isLoading, error} = useSetUp();
    // Subscribes to the draft, so a name or address that is corrected elsewhere shows up in its
    // row.
    const [draft] = useKorund(KORUNDKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT);
    const {firstName, lastName} = useSubStepValues(ReimbursementAccountInputIDs.PERSONAL_INFO_STEP);
    // The user's own row cannot be pressed, as it has no owner key to open. The confirm button is
    // disabled offline and shows a spinner while loading, and a failed request shows its error
    // right above it.
    return (
        <View style={styles.flex1}>
            <ScrollView style={styles.flex1}>
                <Text role={CONST.ROLE.HEADER} aria-level={2} style={[styles.textHeadlineLineHeightXXL, styles.ph5, styles.mb3]}>
                    {translate('beneficialOwnerInfoStep.listOfOwners', {companyName})}
                </Text>
                {isUserOwner && (
                    <MenuItem
                        icon="User"
                        title={`${firstName} ${lastName}`}
                        description={translate('beneficialOwnerInfoStep.you')}
                        interactive={false}
                        forwardedFSClass={SET_UP_FORM.forwardedFSClass}
                    />
                )}
                {ownerKeys.map((ownerKey) => {
                    // Puts the owner together from the draft fields that belong to this key.
                    const owner = getValuesForBeneficialOwner(ownerKey, draft);
                    // Rows cannot be opened while the set-up is loading, so nobody starts editing
                    // an owner during a request. They keep their normal colour, which avoids a
                    // flicker of the whole list.
                    return (
                        <MenuItem
                            key={ownerKey}
                            icon="User"
                            title={`${owner.firstName} ${owner.lastName}`}
                            description={`${owner.street}, ${owner.city}, ${owner.state} ${owner.zipCode}`}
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
