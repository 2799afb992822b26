/** Who may import what. All paths start at the project's root. */

type Level = {folders: readonly string[]; advice: string};

const level = (advice: string, ...folders: string[]): Level => ({folders, advice});

const AREAS = [
    'account',
    'emoji',
    'attachments',
    'messages',
    'workspace',
    'cards payments',
    'expenses',
    'tasks travel',
    'chat',
    'search',
    'shell',
    'providers',
];
const AREA_ADVICE = 'take what a higher area shows as a prop, or let the page put the two together';

/** From low to high. A folder of src/ may import its own level and those before it in this list. */
const LEVELS: readonly Level[] = [
    level('the store knows nothing of the app: hand it what it needs', 'korund'),
    level('tables and types hold no logic', 'types', 'CONST', 'KORUNDKEYS', 'COMMANDS', 'ROUTES', 'SCREENS', 'CONFIG', 'SECRETS'),
    level('text helpers and capabilities of the device know nothing of chats and expenses: hand them what they need', 'common', 'platform'),
    level('looks and texts need only the tables', 'styles', 'languages'),
    level('what everybody uses stands on nothing of the app', 'libs/base'),
    level('a lookup gives records as they are stored; rules about them belong in libs/model', 'libs/records'),
    level('formats know nothing of reports: hand them the values', 'libs/text'),
    level('the model never navigates, writes or sends: that is an action', 'libs/model'),
    level('a derived record is computed from records and the model alone', 'libs/KorundDerived'),
    level('return a result and let the caller act', 'libs/ui'),
    level('return a result and let the action act, or let it hand a function down', 'libs/network', 'libs/Navigation'),
    level('return a result and let the action act', 'libs/services'),
    level('an action sends a command and navigates; drawing is left to the screen', 'libs/actions'),
    level('a context and its hook live in hooks, its provider in components', 'hooks'),
    level('the kit knows no area: take it as a prop, or from a context in hooks', 'components/kit'),
    ...AREAS.map((areas) => level(AREA_ADVICE, ...areas.split(' ').map((area) => `components/${area}`))),
    level('pages do not know the navigators that hold them', 'pages'),
    level('the set-up starts the navigators, not the other way round', 'navigators'),
    level('', 'setup'),
];

/** From low to high. A file of the model lies in the folder of its tier, inside its module. */
const TIERS = ['facts', 'relations', 'rights', 'texts', 'verdicts', 'builders', 'lists'];

const MODEL = 'src/libs/model/';
const ACTIONS = 'src/libs/actions/';

/** Every folder may import these. Whatever else talks to a device or a vendor has its one place in src/platform. */
const TOOLKIT =
    /^(react|react-dom|react-native|react-native-(reanimated|worklets|gesture-handler|safe-area-context|svg|zoom-toolkit)|@react-navigation\/\w[\w-]*|date-fns|@date-fns\/tz|htmlparser2)$/;

/** What only one more folder needs. */
const OWN_PACKAGES: Readonly<Record<string, RegExp>> = {
    CONST: /^email-providers$/,
    korund: /^(idb|node:\w+)$/,
    common: /^(fflate|unicode-segmenter(\/grapheme)?)$/,
    styles: /^(lucide-react-native|@expo-google-fonts\/[\w-]+)$/,
    components: /^(@legendapp\/list|uqr)$/,
    setup: /^expo$/,
};

const isIn = (file: string, folder: string) => file.startsWith(`src/${folder}/`);
const isIndex = (file: string) => /\/index\.tsx?$/.test(file);
const levelOf = (file: string) => LEVELS.findIndex(({folders}) => folders.some((folder) => isIn(file, folder)));
const tierOf = (file: string) => (file.startsWith(MODEL) ? TIERS.indexOf(file.slice(MODEL.length).split('/')[1] ?? '') : -1);

const STORE_TYPES = 'src/korund/types.ts';
const SHARED_FOLDERS = [...(LEVELS[1]?.folders ?? []), 'common'];

/** What needs no store, no language and no current user. Facts and the local server stand on it. */
function isShared(file: string): boolean {
    return file === STORE_TYPES || SHARED_FOLDERS.some((folder) => isIn(file, folder)) || tierOf(file) === 0;
}

/** The server merges records as the store does, names what a new workspace has, and its own few pages have the app's colours. */
const SERVER_EXTRAS = /^src\/(korund\/merge\.ts|languages\/[\w-]+\/workspace\/overview\/firstNames\.ts|styles\/themes\/)/;

export function checkPlace(file: string): string | undefined {
    if (file.startsWith('src/') && levelOf(file) < 0) {
        return 'lies in no folder of the map. See ARCHITECTURE.md, or add its folder to scripts/imports/rules.ts';
    }
    if (file.startsWith(MODEL) && !isIndex(file) && tierOf(file) < 0) {
        return `lies in no tier. Its place is libs/model/<Module>/<tier>/, with one of ${TIERS.join(', ')}`;
    }
    return undefined;
}

/** What stands in an index can't be imported by its own layer. */
export function checkIndex(file: string, source: string): string | undefined {
    const isBound = isIndex(file) && (file.startsWith(MODEL) || file.startsWith(ACTIONS));
    return isBound && /^(import|export (async |default )?(function|const|let|class)|function|const|let|class)\b/m.test(source)
        ? 'holds code, which its own layer could not import. Move that to a file beside it'
        : undefined;
}

export function checkPackage(file: string, name: string): string | undefined {
    const isOwn = Object.entries(OWN_PACKAGES).some(([folder, names]) => isIn(file, folder) && names.test(name));
    const isAllowed = !file.startsWith('src/') || isIn(file, 'platform') || TOOLKIT.test(name) || isOwn;
    return isAllowed ? undefined : 'give what it does a place in src/platform and import that';
}

function checkInsideModel(file: string, target: string): string | undefined {
    if (isIndex(file)) {
        return undefined;
    }
    if (target.startsWith(MODEL) && isIndex(target)) {
        return 'inside the model import the file, never an index';
    }
    if (tierOf(target) > tierOf(file)) {
        return `${TIERS[tierOf(file)]} lie below ${TIERS[tierOf(target)]}: move one of the two functions to the tier where it belongs`;
    }
    return tierOf(file) === 0 && !isShared(target)
        ? 'facts read no store and no language: take it as an argument, or move the function to relations'
        : undefined;
}

/** What is wrong with one import, if anything. Types cost nothing when the app runs, so only the order of the folders holds for them. */
export function checkImport(file: string, target: string, isType: boolean): string | undefined {
    if (file.startsWith('server/')) {
        return !target.startsWith('src/') || isType || isShared(target) || SERVER_EXTRAS.test(target)
            ? undefined
            : "the server shares only the tables, src/common and the model's facts";
    }
    if (levelOf(target) > levelOf(file)) {
        return `that lies above it: ${LEVELS[levelOf(file)]?.advice}`;
    }
    if (isType) {
        return undefined;
    }
    if (file.startsWith(MODEL)) {
        return checkInsideModel(file, target);
    }
    return file.startsWith(ACTIONS) && target.startsWith(ACTIONS) && isIndex(target) && !isIndex(file)
        ? 'inside the actions import the file, never an index'
        : undefined;
}
