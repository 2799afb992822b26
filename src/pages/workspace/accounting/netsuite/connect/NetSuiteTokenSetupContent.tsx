/*
 * Shows one setup step, with its title, its instructions and a button that leads on. It is told
 * which step by `screenIndex` alone, so one component serves them all. The text scrolls while the
 * button stays in the footer below it.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import type {SubStepProps} from '@/hooks/input/useSubStep';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {Instructions} from '../Instructions';

/** What has to be done in NetSuite before there is a token, in this order. */
export const SETUP_STEPS = ['enableTokenAuthentication', 'installBundle', 'assignRole', 'createAccessToken'] as const;

export function NetSuiteTokenSetupContent({onNext, screenIndex = 0}: SubStepProps<never>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Index 2 gives 'assignRole'. An index beyond the list, such as 4, falls back to the first
    // step, so the keys of the texts below are never built from undefined.
    const step = SETUP_STEPS[screenIndex] ?? SETUP_STEPS[0];
    return (
        <View style={styles.flex1}>
            <ScrollView style={styles.flex1} contentContainerStyle={styles.ph5}>
                <Text role={CONST.ROLE.HEADER} aria-level={2} style={styles.textHeadlineLineHeightXXL}>
                    {translate(`workspace.netsuite.tokenInput.formSteps.${step}.title`)}
                </Text>
                <Instructions text={translate(`workspace.netsuite.tokenInput.formSteps.${step}.description`)} />
            </ScrollView>
            <FixedFooter style={styles.pt3}>
                <Button success large pressOnEnter text={translate('common.next')} onPress={() => onNext()} />
            </FixedFooter>
        </View>
    );
}
