import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import type { Loading } from '@/core/sagas/useLoad';
import { PageLoader } from '@/design-system/components/loaders/PageLoader';
import { GenericError } from '@/ui/block/GenericError';

type LoadedProps<Data> = Omit<Loading, 'data'> & {
  /** What there is: the result of the load, or what the store holds of it. */
  data: Data | null | undefined;
  /** Shown while there is nothing yet. */
  placeholder?: ReactElement;
  /** Shown in place of an empty list. */
  empty?: ReactElement;
  children: (data: Data) => ReactNode;
};

const LOADER = (
  <View style={{ alignItems: 'center' }}>
    <PageLoader />
  </View>
);

/** What a load brings, or how far it is. Whatever is there already stays when a later load fails. */
export function Loaded<Data>({
  data,
  error,
  isLoading,
  reload,
  placeholder = LOADER,
  empty,
  children,
}: LoadedProps<Data>) {
  const isEmpty = Array.isArray(data) && data.length === 0;
  if (data != null && !isEmpty) return children(data);
  if (isLoading) return placeholder;
  if (error || data == null) {
    return (
      <View style={{ flexGrow: 1, justifyContent: 'center', padding: scaleUsingWidth(16) }}>
        <GenericError onRefreshPress={reload} />
      </View>
    );
  }
  return empty ?? children(data);
}
