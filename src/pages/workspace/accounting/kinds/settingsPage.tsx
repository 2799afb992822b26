import type {ComponentProps, ReactNode} from 'react';
import {Text} from '@/components/kit/basics/Text';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {getPersonalDetailByLogin} from '@/libs/records/people';
import {ConnectionLayout} from '@/pages/frames/ConnectionLayout';
import type {ReadFieldMarks} from '@/pages/frames/readMarks';
import {SettingRow} from '@/pages/frames/SettingRow';
import {SettingSwitch} from '@/pages/frames/SettingSwitch';
import type {ConnectionName} from '@/types';
import {type ConnectionPage, connectionPage} from './connectionPage';

type Marks = 'errors' | 'onCloseError' | 'pendingAction';

/** A setting with its value. It leads to the page that changes it. */
export type RowEntry = Omit<ComponentProps<typeof SettingRow>, Marks> & {
    description: string;
    /** All that the row stands for: it shows when one of them waits or was refused. */
    settings: readonly string[];
    /** For settings whose marks don't lie among those of the others. */
    ownMarks?: ReadFieldMarks;
    /** The value is somebody's login, and the row says their name. */
    isPerson?: boolean;
};

/** A setting that is on or off. */
export type SwitchEntry = Omit<ComponentProps<typeof SettingSwitch>, Exclude<Marks, 'pendingAction'> | 'children' | 'onToggle'> & {
    settings: readonly string[];
    ownMarks?: ReadFieldMarks;
    /** Without it the switch is locked. */
    onToggle?: (isOn: boolean) => void;
    /** Settings that only matter while this one is on. */
    inside?: readonly Entry[];
};

/** Something to read among the settings. */
type NoteEntry = {note: ReactNode};

/** What is false isn't shown. */
export type Entry = NoteEntry | RowEntry | SwitchEntry | false | undefined;

type Settings = Omit<ComponentProps<typeof ConnectionLayout>, 'children' | 'testID'> & {entries: readonly Entry[]};

const ignore = () => {};

function Note({note}: NoteEntry) {
    const styles = useThemeStyles();
    return typeof note === 'string' ? <Text style={[styles.textSupportingNormal, styles.ph5, styles.pv3]}>{note}</Text> : note;
}

function PersonRow({title = '', ...row}: ComponentProps<typeof SettingRow>) {
    const {formatPhoneNumber} = useLocalize();
    const name = useComputed(() => getPersonalDetailByLogin(title)?.displayName, [title]);
    return <SettingRow {...row} title={name || formatPhoneNumber(title)} />;
}

function Entries({entries, marks}: {entries: readonly Entry[]; marks: ReadFieldMarks}) {
    return entries.map((entry, index) => {
        if (!entry) {
            return null;
        }
        if ('note' in entry) {
            // biome-ignore lint/suspicious/noArrayIndexKey: notes have no state
            return <Note key={index} note={entry.note} />;
        }
        const {settings, ownMarks = marks, ...content} = entry;
        if ('isActive' in content) {
            const {inside, onToggle, ...row} = content;
            return (
                <SettingSwitch
                    key={row.title}
                    {...ownMarks(...settings)}
                    {...row}
                    disabled={row.disabled || !onToggle}
                    showLockIcon={!onToggle}
                    onToggle={onToggle ?? ignore}
                >
                    {inside && <Entries entries={inside} marks={marks} />}
                </SettingSwitch>
            );
        }
        const {isPerson, ...row} = content;
        const Row = isPerson ? PersonRow : SettingRow;
        return <Row key={row.description} {...ownMarks(...settings)} {...row} />;
    });
}

/**
 * A page of settings:
 *
 *     export const TaxesPage = settingsPage(QBO, 'TaxesPage', ({policyID, config, translate}) => ({
 *         title: translate('workspace.connection.taxes'),
 *         backTo: ROUTES.IMPORT.getRoute(policyID),
 *         entries: [{settings: ['syncTax'], title: translate('workspace.connection.import'), isActive: !!config.syncTax, onToggle: (isOn) => updateSyncTax(policyID, isOn)}],
 *     }));
 */
export function settingsPage<Name extends ConnectionName, Params = unknown>(
    connectionName: Name,
    testID: string,
    describe: (page: ConnectionPage<Name, Params>) => Settings,
) {
    return connectionPage<Name, Params>(connectionName, ({page}) => {
        const {entries, ...layout} = describe(page);
        return (
            <ConnectionLayout {...layout} testID={testID}>
                <Entries entries={entries} marks={page.marks} />
            </ConnectionLayout>
        );
    });
}
