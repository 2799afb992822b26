import type {en} from './en';

type PluralForm = string | ((count: number) => string);

/** The forms of a text that depends on a count. Languages without a form of their own for a category show `other`. */
export type PluralForms = Record<'one' | 'other', PluralForm> & Partial<Record<Intl.LDMLPluralRule, PluralForm>>;

/** What a table holds under a full key: a text, or a function that composes one from what the caller passes. */
export type TranslationLeaf = string | ((...parameters: never[]) => string | PluralForms);

type Composed<Result> = [Result] extends [string] ? string : PluralForms;

type TableOf<Node> = {
    readonly [Name in keyof Node]: Node[Name] extends string
        ? string
        : Node[Name] extends (...parameters: infer Parameters) => infer Result
          ? (...parameters: Parameters) => Composed<Result>
          : TableOf<Node[Name]>;
};

/** The form of every language's table. The English one fixes the keys and the parameters of each. */
export type TranslationTable = TableOf<typeof en>;

type KeysOf<Node, Prefix extends string = ''> = {
    [Name in keyof Node & string]: Node[Name] extends TranslationLeaf ? `${Prefix}${Name}` : KeysOf<Node[Name], `${Prefix}${Name}.`>;
}[keyof Node & string];

/** Every key that `translate` knows, written with full stops: `common.cancel`. */
export type TranslationKey = KeysOf<TranslationTable>;

type LeafOf<Node, Key extends string> = Key extends keyof Node
    ? Node[Key]
    : Key extends `${infer Name}.${infer Rest}`
      ? Name extends keyof Node
          ? LeafOf<Node[Name], Rest>
          : never
      : never;

type ArgumentsOf<Leaf> = Leaf extends string
    ? []
    : Leaf extends (...parameters: infer Parameters) => string
      ? Parameters
      : Leaf extends (...parameters: infer Parameters) => PluralForms
        ? [parameters: (Parameters extends [(infer Named)?, ...unknown[]] ? (unknown extends Named ? unknown : Named) : unknown) & {count: number}]
        : never;

/**
 * What has to follow the key in a call of `translate`: nothing, a record of named values, or values in order.
 * With a key that can be one of several, the arguments must suit every one of them.
 */
export type TranslationArguments<Key extends TranslationKey> = (
    Key extends TranslationKey
        ? (parameters: ArgumentsOf<LeafOf<TranslationTable, Key>>) => void
        : never
) extends (parameters: infer Parameters extends unknown[]) => void
    ? Parameters
    : never;

/** The keys of texts that need no values. Only these may wait in the store or in a table to be shown later. */
export type PlainTranslationKey = {[Key in TranslationKey]: TranslationArguments<Key> extends [] ? Key : never}[TranslationKey];

/** The type of `translate` of the locale context, for functions that are handed it. */
export type Translate = <Key extends TranslationKey>(key: Key, ...parameters: TranslationArguments<Key>) => string;
