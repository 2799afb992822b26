/*
 * Shows the profile of a workspace: its picture, then a row for each main setting, with the menu
 * of actions in the header. One flag, worked out from the user's role and the state of the policy,
 * decides whether the picture can be changed, whether rows lead to their edit pages and whether
 * empty rows appear. Pending and error marks are read from the policy by field name, so a row
 * shows the state of its own last change.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Avatar} from '@/components/kit/avatars/Avatar';
import {AvatarWithImagePicker} from '@/components/kit/files/AvatarWithImagePicker';
import {Section} from '@/components/kit/layout/Section';
import {getPlanTranslationKey} from '@/components/workspace/getPlanTranslationKey';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {deleteWorkspaceAvatar, updateWorkspaceAvatar} from '@/libs/actions/Policy';
import {inWorkspace} from '@/libs/actions/settings';
import {isPendingDeletePolicy, isPolicyAdmin} from '@/libs/model/PolicyUtils';
import {getDefaultWorkspaceAvatar} from '@/libs/model/UserAvatarUtils';
import {formatAddress} from '@/libs/text/addresses';
import {readMarks} from '@/pages/frames/readMarks';
import {SettingRow} from '@/pages/frames/SettingRow';
import {WorkspacePageWithSections} from '@/pages/frames/WorkspacePageWithSections';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import type {Policy} from '@/types';
import {WorkspaceReceiptPartnersPromotionBanner} from '../receiptPartners/WorkspaceReceiptPartnersPromotionBanner';
import {OverviewMenu} from './OverviewMenu';

/**
 * Kept outside the component so that the hook gets the same array on each render.
 */
const PICTURES = ['Shopfront'] as const;

/**
 * Shows the workspace picture, with a picker around it for those who may edit.
 */
function WorkspaceAvatar({policy, isEditable}: {policy: Policy; isEditable: boolean}) {
    const {id, name, avatarURL} = policy;
    const {pendingAction, errors, onCloseError} = readMarks(policy, inWorkspace(id))('avatarURL');
    // Shared by both branches below, so the picture looks the same to readers and editors. Without
    // a picture of its own, the workspace gets a default one made from its name.
    const look = {
        type: CONST.ICON_TYPE_WORKSPACE,
        size: CONST.AVATAR_SIZE.X_LARGE,
        source: avatarURL || getDefaultWorkspaceAvatar(name),
        name,
        avatarID: id,
    };
    // Readers get the bare picture, without the pending and error marks.
    if (!isEditable) {
        return <Avatar {...look} />;
    }
    return (
        <AvatarWithImagePicker
            {...look}
            isUsingDefaultAvatar={!avatarURL}
            pendingAction={pendingAction}
            errors={errors}
            onErrorClose={onCloseError}
            onImageSelected={(file) => updateWorkspaceAvatar(id, file)}
            onImageRemoved={() => deleteWorkspaceAvatar(id)}
        />
    );
}

/** What a workspace is: its admins change it here, everybody else can read it. */
function WorkspaceOverview({policy}: WorkspacePageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {Shopfront} = useMemoizedLazyIllustrations(PICTURES);
    const {login} = useCurrentUserPersonalDetails();
    const {id, name, address, description = '', outputCurrency, type} = policy;
    // A workspace waiting to be deleted is read-only on this page even for its admins. The menu in
    // the header makes its own checks from the policy.
    const isEditable = isPolicyAdmin(policy, login) && !isPendingDeletePolicy(policy);
    // A function from a field name to the marks of that field, called once for each row drawn.
    const marks = readMarks(policy, inWorkspace(id));
    // The order here is the order on the page. Each field name must match the policy's own,
    // because the marks are looked up by it; it is also the key of the row. For the address,
    // street and postal code are renamed to what the formatter expects, and the other parts pass
    // through as stored. A workspace without an address spreads to nothing.
    const rows = [
        {field: 'name', label: translate('common.name'), value: name, route: ROUTES.WORKSPACE_OVERVIEW_NAME.getRoute(id)},
        {
            field: 'description',
            label: translate('common.description'),
            value: description,
            route: ROUTES.WORKSPACE_OVERVIEW_DESCRIPTION.getRoute(id),
        },
        {
            field: 'outputCurrency',
            label: translate('common.currency'),
            value: outputCurrency,
            route: ROUTES.WORKSPACE_OVERVIEW_CURRENCY.getRoute(id),
        },
        {
            field: 'address',
            label: translate('common.companyAddress'),
            value: formatAddress({...address, street: address?.addressStreet, zip: address?.zipCode}, translate),
            route: ROUTES.WORKSPACE_OVERVIEW_ADDRESS.getRoute(id),
        },
        {
            field: 'type',
            label: translate('workspace.common.planType'),
            value: translate(getPlanTranslationKey(type)),
            route: ROUTES.WORKSPACE_OVERVIEW_PLAN.getRoute(id),
        },
    ];
    // An empty value hides its row from readers but not from editors, who need it to fill the
    // value in: without a description, a member sees no such row, while an admin sees an empty one
    // that leads to the form. For readers the route is false, so there is nowhere to go. The
    // description is the one title that is parsed, since it is stored as HTML.
    return (
        <WorkspacePageWithSections
            testID="WorkspaceOverviewPage"
            policyID={id}
            icon={Shopfront}
            title={translate('workspace.common.profile')}
            shouldSkipBankAccount={!isEditable}
            controls={<OverviewMenu policy={policy} />}
            areControlsSmall={!isEditable}
        >
            {isEditable && <WorkspaceReceiptPartnersPromotionBanner policy={policy} />}
            <Section isCentralPane>
                <View style={[styles.alignItemsCenter, styles.mb3]}>
                    <WorkspaceAvatar policy={policy} isEditable={isEditable} />
                </View>
                <View>
                    {rows.map(
                        ({field, label, value, route}) =>
                            (!!value || isEditable) && (
                                <SettingRow
                                    key={field}
                                    {...marks(field)}
                                    description={label}
                                    title={value}
                                    shouldParseTitle={field === 'description'}
                                    numberOfLinesTitle={0}
                                    route={isEditable && route}
                                    wrapperStyle={styles.sectionMenuItemTopDescription}
                                />
                            ),
                    )}
                </View>
            </Section>
        </WorkspacePageWithSections>
    );
}

/**
 * The empty access list goes with the read-only state above: non-admins are expected here, and the
 * component itself decides what they can change. The pages that edit a single field are wrapped
 * without this option.
 */
export const WorkspaceOverviewPage = withWorkspace(WorkspaceOverview, {access: []});
