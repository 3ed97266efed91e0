/*
 * Reads the provider records of the aggregation slice and shapes them for a two-step choice: first
 * the banks, then the branches of one bank.
 */
import { createSelector } from '@reduxjs/toolkit';
import { EnumProviderType } from '@/business/bank/accounts/aggregationConstants';
import type { AggregationState, ProviderEntry } from '@/business/bank/accounts/aggregationTypes';

type State = { aggregation: AggregationState };

export const selectProviders = (state: State) => state.aggregation.providers;

/**
 * Call it with the id first, then the state. A missing or unknown id gives `undefined`.
 */
export const selectProviderById = (providerId?: string | null) => (state: State) =>
  selectProviders(state).find(({ id }) => id === providerId);

/** The bank that the customer chose last. */
export const selectAggregationSelectedProvider = (state: State) =>
  selectProviderById(state.aggregation.selectedProvider)(state);

/** Each bank once, as its first record tells. */
export const selectMainProviders = createSelector([selectProviders], (providers): ProviderEntry[] => {
  // `add` returns the set, which is truthy, so the filter below records a name and keeps its
  // record in one expression. Records A/North, A/South and B thus give A as `branch` and B as
  // `single`.
  const names = new Set(['']);
  return providers
    .filter(({ name }) => name && !names.has(name) && names.add(name))
    .map((provider) => ({
      ...provider,
      type: provider.branchName ? EnumProviderType.branch : EnumProviderType.single,
    }));
});

/** The branches of the bank of that name, each named by itself. */
export const selectProvidersFromName = createSelector(
  [selectProviders, (_state: State, { name }: { name: string }) => name],
  (providers, bankName) =>
    providers
      .filter(({ name }) => name === bankName)
      .map(({ id, branchName, logoUrl }) => ({
        id,
        name: branchName,
        logoUrl,
        type: EnumProviderType.single,
      })),
);
