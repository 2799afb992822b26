import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {ActivityIndicator} from '@/components/kit/status/ActivityIndicator';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {isConnectionInProgress} from '@/libs/actions/connections';
import {getCurrentConnectionName} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {Policy} from '@/types';

/** Says that the entries of a page come from the accounting system, and leads there. */
export function ImportedNote({policy, text}: {policy: Policy; text: string}) {
    const styles = useThemeStyles();
    const [progress] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.POLICY_CONNECTION_SYNC_PROGRESS, policy.id));
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2]}>
            <Text style={[styles.textSupportingNormal, styles.flexShrink1]}>
                {text} <TextLink onPress={() => Navigation.navigate(ROUTES.POLICY_ACCOUNTING.getRoute(policy.id))}>{getCurrentConnectionName(policy)}</TextLink>
                .
            </Text>
            {isConnectionInProgress(progress, policy) && <ActivityIndicator />}
        </View>
    );
}
