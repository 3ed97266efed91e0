import { type ReactElement, useCallback, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { removeOnlyAccentsFrom } from '@/core/format/removeAccentsFrom';
import { GenericError } from '@/ui/block/GenericError';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';

type InputProps = { value: string; onChangeText: (text: string) => void };
/** `inputValue` is the query as typed. */
type ListProps<Item> = { items: Item[]; loading: boolean; inputValue: string };

type AutoSuggestInputProps<Item> = {
  /** Draws the field. */
  input: (props: InputProps) => ReactElement;
  /** Draws what was found, or that it's being looked for. */
  list: (props: ListProps<Item>) => ReactElement;
  /**
   * Looks up a query, which comes without accents and otherwise as typed. Keep it the same function as long as it would
   * find the same: each new one starts a look-up, and one made at each drawing starts them without end.
   */
  fetchSuggestions: (query: string) => Promise<Item[]>;
  defaultQuery?: string;
  /** Between the field and the list. */
  spaceBetween?: number;
  /** Looks up the first query twice. */
  initialRender?: boolean;
};

type Suggestions<Item> = { items?: Item[]; isLoading: boolean };

/** Calls a drawing function as a component of its own, so that it may use hooks and be written inline. */
const Draw = <Props extends object>({ draw, ...props }: Props & { draw: (props: Props) => ReactElement }) =>
  draw(props as unknown as Props);

/** Looks up what the user types, while he types. Only what was found for the latest query shows. */
export function AutoSuggestInput<Item>({
  input,
  list,
  fetchSuggestions,
  defaultQuery = '',
  spaceBetween,
  initialRender = false,
}: AutoSuggestInputProps<Item>) {
  const [query, setQuery] = useState(defaultQuery);
  const [{ items, isLoading }, setSuggestions] = useState<Suggestions<Item>>({ isLoading: true });
  const latest = useRef<object>(undefined);

  useEffect(() => setQuery(defaultQuery), [defaultQuery]);

  const look = useCallback(async () => {
    const mine = {};
    latest.current = mine;
    setSuggestions({ isLoading: true });
    let found: Item[] | undefined;
    try {
      found = await fetchSuggestions(removeOnlyAccentsFrom(query));
    } catch {
      // The user sees it, and can look again.
    }
    if (latest.current === mine) setSuggestions({ items: found, isLoading: false });
  }, [query, fetchSuggestions]);
  useEffect(() => void look(), [look]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the first query is looked up twice
  useEffect(() => {
    if (initialRender) fetchSuggestions(removeOnlyAccentsFrom(query)).catch(() => {});
  }, []);

  return (
    <View style={{ flex: 1 }}>
      <Draw draw={input} value={query} onChangeText={setQuery} />
      {spaceBetween ? <View style={{ height: spaceBetween }} /> : null}
      {items || isLoading ? (
        <Draw draw={list} items={items ?? []} loading={isLoading} inputValue={query} />
      ) : (
        <KeyboardAwareScrollViewWrapper enableAutomaticScroll={false}>
          <GenericError onRefreshPress={look} />
        </KeyboardAwareScrollViewWrapper>
      )}
    </View>
  );
}
