import { useMemo } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { ServicesFilter } from '@/business/services/servicesTypes';

/**
 * Where each section of the list begins, without the margins. `onLayout` makes the handler of one header or card, which
 * has to keep it. The numbers change in place, so that nothing is drawn again.
 */
export function useServicesListThresholds({ filters }: { filters: ServicesFilter[] }) {
  return useMemo(() => {
    const thresholds = filters.map(() => 0);
    function onLayout(section: number) {
      let height = 0;
      return ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
        for (let next = section + 1; next < thresholds.length; next++) {
          thresholds[next] += layout.height - height;
        }
        height = layout.height;
      };
    }
    return { thresholds, onLayout };
  }, [filters]);
}
