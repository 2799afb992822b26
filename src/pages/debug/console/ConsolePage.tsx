/*
 * Shows the log lines kept in the store, with a switch for keeping them, a filter, and buttons to
 * save or share them. The store feeds the list, and LogLine draws each entry. Saving and sharing
 * both write all the lines into a file, whatever the filter shows. Sharing creates the file first,
 * because its size decides between the share page, which gets the file's path, and a question that
 * offers saving instead.
 */
import {format} from 'date-fns';
import {useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {BlockingView} from '@/components/kit/layout/BlockingViews';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {TabSelectorBase} from '@/components/kit/layout/TabSelector';
import {WindowedList} from '@/components/kit/lists/WindowedList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setShouldStoreLogs} from '@/libs/actions/Troubleshoot/ConsoleLog';
import {Log} from '@/libs/base/Log';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {showGeneralErrorAlert} from '@/libs/services/fileDownload';
import {parseStringifiedMessages} from '@/libs/services/LogParsing';
import {localFileCreate, localFileDownload} from '@/libs/services/localTextFiles';
import {PanelPage} from '@/pages/frames/PanelPage';
import {SettingSwitch} from '@/pages/frames/SettingSwitch';
import {ROUTES} from '@/ROUTES';
import type {SCREENS} from '@/SCREENS';
import type {LogEntry} from '@/types';

/** What a line has to hold to be shown. */
const FILTERS = {all: '', network: '[Network]'} as const;

/**
 * Only the start of the name: the saved file is expected to be called logs, a dash, digits and
 * dashes, then .txt.
 */
const FILE_NAME = 'logs';
const EXPECTED_LINE_HEIGHT = 56;
/**
 * Cuts long values on the screen only; the file holds them in full.
 */
const MOST_ROWS_OF_VALUES = 6;

/**
 * Narrows the key that comes from the tab bar. A new tab needs an entry in FILTERS as well, or
 * pressing it changes nothing.
 */
const isFilter = (key: string): key is keyof typeof FILTERS => key in FILTERS;
/**
 * Two lines can bear the same millisecond, so the time alone would give duplicate keys. The index
 * keeps them apart: places 3 and 4 end in " 3" and " 4".
 */
const getLineKey = ({time}: LogEntry, index: number) => `${time} ${index}`;
/**
 * One estimate for every line, although a long message or a block of values makes a line taller.
 */
const getExpectedLength = () => EXPECTED_LINE_HEIGHT;
/**
 * Goes through the same parser as LogLine, so that the values in the file have the form they have
 * on the screen.
 */
const toFileText = (lines: readonly LogEntry[]) => JSON.stringify(parseStringifiedMessages(lines), null, 2);

function LogLine({line}: {line: LogEntry}) {
    const styles = useThemeStyles();
    // The parser works on lists, so the line is wrapped and the first result taken out again.
    // Should the list come back empty, the line itself stands in. Only the values are taken from
    // the result; time and message are read from the line as stored.
    const [{extraData} = line] = parseStringifiedMessages([line]);
    return (
        <View role="listitem" style={[styles.ph5, styles.pv2]}>
            <Text style={styles.textMicroSupporting}>{format(new Date(line.time), 'HH:mm:ss.SSS')}</Text>
            <Text selectable style={styles.textLabel}>
                {line.message}
            </Text>
            {extraData !== undefined && (
                <Text selectable numberOfLines={MOST_ROWS_OF_VALUES} style={styles.textMicroSupporting}>
                    {typeof extraData === 'string' ? extraData : JSON.stringify(extraData)}
                </Text>
            )}
        </View>
    );
}

/**
 * Kept outside the component, so the list gets the same function on every render.
 */
const renderLine = (line: LogEntry) => <LogLine line={line} />;

/** What the app tells of itself while it works, for whoever looks for a fault. */
export function ConsolePage({route}: {route: ScreenRoute<typeof SCREENS.SETTINGS.CONSOLE>}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const [shouldStoreLogs = false] = useKorundWithSnapshot(KORUNDKEYS.SHOULD_STORE_LOGS);
    // The shared constant stays the same array between renders, where a literal in this place
    // would be a new one each time.
    const [lines = CONST.EMPTY_ARRAY] = useKorundWithSnapshot(KORUNDKEYS.LOGS);
    const [session] = useKorundWithSnapshot(KORUNDKEYS.SESSION);
    const [filter, setFilter] = useState<keyof typeof FILTERS>('all');
    const [isSharing, setIsSharing] = useState(false);

    // A token alone is not enough, as an anonymous session is ruled out by its type. Without a
    // real sign-in the Share button is left out, while Save stays.
    const isSignedIn = !!session?.authToken && session.authTokenType !== CONST.AUTH_TOKEN_TYPES.ANONYMOUS;
    // With 'all' the stored array is handed on untouched. With 'network' a line stays when its
    // message holds "[Network]" at any place: "[Network] Starting request" is shown, "Opened
    // /v/12" is not.
    const shownLines = filter === 'all' ? lines : lines.filter(({message}) => message.includes(FILTERS[filter]));

    // Takes lines and not shownLines, so an open filter doesn't shorten the file.
    const save = () => localFileDownload(FILE_NAME, toFileText(lines), translate);

    const shareLogs = async () => {
        setIsSharing(true);
        // A failure is logged and shown right here, and the catch then yields undefined. So the
        // await doesn't throw, the button stops its loading state below, and the missing file ends
        // the function without a second message.
        const file = await localFileCreate(FILE_NAME, toFileText(lines)).catch((error: unknown) => {
            Log.hmmm('[Console] The log could not be written into a file', {error});
            showGeneralErrorAlert(translate);
        });
        setIsSharing(false);
        if (!file) {
            return;
        }
        // A file of exactly MAX_SIZE may still be shared; one more and the question below comes
        // up. The route carries only the path, and the share page sends the file that lies there.
        if (file.size <= CONST.API_ATTACHMENT_VALIDATIONS.MAX_SIZE) {
            Navigation.navigate(ROUTES.SETTINGS_SHARE_LOG.getRoute(file.path));
            return;
        }
        const {action} = await showConfirmModal({
            title: translate('initialSettingsPage.debugConsole.tooLarge'),
            prompt: translate('initialSettingsPage.debugConsole.saveInstead'),
            confirmText: translate('common.save'),
            cancelText: translate('common.cancel'),
        });
        // Saving writes a file anew through save. Any other answer ends the sharing without one.
        if (action === ModalActions.CONFIRM) {
            await save();
        }
    };

    // Whether tabs and buttons appear depends on all lines, not on the filtered ones, so a filter
    // without a match still leaves the tabs to go back with. The list has the filter as its key: a
    // change of tab mounts a new list, which gets the index of its own last line to start from.
    return (
        <PanelPage testID="ConsolePage" title={translate('initialSettingsPage.debugConsole.title')} backTo={route.params.backTo}>
            <SettingSwitch
                title={translate('initialSettingsPage.debugConsole.keepLines')}
                switchAccessibilityLabel={translate('initialSettingsPage.debugConsole.keepLines')}
                isActive={shouldStoreLogs}
                onToggle={setShouldStoreLogs}
            />
            {lines.length > 0 ? (
                <>
                    <TabSelectorBase
                        equalWidth
                        tabs={[
                            {key: 'all', title: translate('common.all'), testID: 'ConsolePage-all'},
                            {key: 'network', title: translate('initialSettingsPage.debugConsole.network'), testID: 'ConsolePage-network'},
                        ]}
                        activeTabKey={filter}
                        onTabPress={(key) => isFilter(key) && setFilter(key)}
                    />
                    <WindowedList
                        key={filter}
                        data={shownLines}
                        getKey={getLineKey}
                        getExpectedLength={getExpectedLength}
                        renderItem={renderLine}
                        initialIndex={shownLines.length - 1}
                        role="list"
                        tabIndex={0}
                        accessibilityLabel={translate('initialSettingsPage.debugConsole.title')}
                        style={styles.flex1}
                    />
                    <FixedFooter style={[styles.flexRow, styles.gap3, styles.pt3]} addBottomSafeAreaPadding>
                        <Button large style={styles.flex1} text={translate('common.save')} onPress={save} />
                        {isSignedIn && <Button success large style={styles.flex1} text={translate('common.share')} isLoading={isSharing} onPress={shareLogs} />}
                    </FixedFooter>
                </>
            ) : (
                <BlockingView
                    icon="Telescope"
                    title={translate('initialSettingsPage.debugConsole.noLines')}
                    subtitle={translate('initialSettingsPage.debugConsole.noLinesKept')}
                />
            )}
        </PanelPage>
    );
}
