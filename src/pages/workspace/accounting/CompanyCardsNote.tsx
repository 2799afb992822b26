import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';

/** Single cards can go their own way. */
export function CompanyCardsNote({policyID}: {policyID: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <Text style={[styles.textSupportingNormal, styles.ph5, styles.pv3]}>
            {translate('workspace.connection.cardAccountsNote')}{' '}
            <TextLink onPress={() => Navigation.navigate(ROUTES.WORKSPACE_COMPANY_CARDS.getRoute(policyID))}>
                {translate('workspace.connection.cardAccountsLink')}
            </TextLink>
        </Text>
    );
}
