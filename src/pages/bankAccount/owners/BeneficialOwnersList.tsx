/*
 * Shows the owners as a list to check, with a confirm button below it. Rows with a key open that
 * owner's details through onOpen, and confirming calls onSubmit. The component keeps no state:
 * owners and progress come from the parent, while the error comes from the shared set-up hook.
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
import {SET_UP_FORM, useSetUp} from '../form/useSetUp';

/**
 * The parent decides what opening and confirming do. onOpen is called only with a real key, so it
 * need not handle a missing one.
 */
type BeneficialOwnersListProps = {
    companyName: string;
    /** Without a key it is somebody whose details belong to another step. */
    owners: ReadonlyArray<{ownerKey?: string; name: string; description: string}>;
    isLoading: boolean;
    onOpen: (ownerKey: string) => void;
    onSubmit: () => void;
};

/** Everybody who will be named to the bank. */
export function BeneficialOwnersList({companyName, owners, isLoading, onOpen, onSubmit}: BeneficialOwnersListProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {error} = useSetUp();
    // A row's ownerKey decides how it behaves: without one it has no arrow, no press handler and
    // no interaction. Keyed rows are disabled while loading, so nobody is opened for editing
    // during a save, yet they are not greyed out, which keeps the list from flickering. The footer
    // stands outside the scroll area and stays in reach however long the list is. Confirming is
    // blocked offline.
    return (
        <View style={styles.flex1}>
            <ScrollView style={styles.flex1}>
                <Text role={CONST.ROLE.HEADER} aria-level={2} style={[styles.textHeadlineLineHeightXXL, styles.ph5, styles.mb3]}>
                    {translate('beneficialOwnerInfoStep.listOfOwners', {companyName})}
                </Text>
                {owners.map(({ownerKey, name, description}) => (
                    <MenuItem
                        key={ownerKey ?? ''}
                        icon="User"
                        title={name}
                        description={description}
                        interactive={!!ownerKey}
                        shouldShowRightIcon={!!ownerKey}
                        disabled={!!ownerKey && isLoading}
                        shouldGreyOutWhenDisabled={false}
                        onPress={ownerKey ? () => onOpen(ownerKey) : undefined}
                        forwardedFSClass={SET_UP_FORM.forwardedFSClass}
                    />
                ))}
            </ScrollView>
            <FixedFooter style={[styles.pt3, styles.gap3]}>
                <FormHelpMessage message={error} />
                <Button success large pressOnEnter text={translate('common.confirm')} isLoading={isLoading} isDisabled={isOffline} onPress={onSubmit} />
            </FixedFooter>
        </View>
    );
}
