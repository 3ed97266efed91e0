import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { fetchMandates } from '@/business/bank/mandates/mandatesActions';
import { selectMandates, selectMandatesByStatus } from '@/business/bank/mandates/mandatesSelectors';
import type { MandatesByStatus } from '@/business/bank/mandates/mandatesTypes';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useLoad } from '@/core/sagas/useLoad';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Loaded } from '@/ui/containers/Loaded';
import { Plus } from '@/ui/icons/Plus';
import { WhitePage } from '@/ui/pages/WhitePage';
import { Skeleton } from '@/ui/skeleton/Skeleton';
import { Tabs } from '@/ui/tabs/Tabs';
import { MandatesList } from './MandatesList';

const TABS = [
  { id: 'awaiting', text: 'mandates.status.awaiting' },
  { id: 'active', text: 'mandates.status.activated' },
  { id: 'refused', text: 'mandates.status.inactive' },
] as const;

const PLACEHOLDER = (
  <View style={{ gap: scaleUsingHeight(16) }}>
    <Skeleton.Tabs number={3} />
    <Skeleton.List withoutTitle>
      <Skeleton.ListItemMandate number={2} />
    </Skeleton.List>
  </View>
);

/** Who may collect money from the own account, and who would like to. */
export function MandatesScreen({ navigation }: ScreenProps<'MANDATES'>) {
  const { t } = useTranslation();
  const mandates = useSelector(selectMandates);
  const groups = useSelector(selectMandatesByStatus);
  const loading = useLoad(fetchMandates);
  const [chosen, setChosen] = useState<{ tab: keyof MandatesByStatus; of: typeof mandates }>();

  // The first tab asks for something to be done: it goes with its last mandate, and a new list begins with it.
  const tabs = TABS.filter(
    ({ id }) => id !== 'awaiting' || mandates.length === 0 || groups.awaiting.length > 0,
  );
  const tab = chosen?.of === mandates ? chosen.tab : tabs[0].id;

  return (
    <WhitePage headerSize="large" outsideTabNavigation>
      <View
        style={{
          flex: 1,
          alignSelf: 'stretch',
          padding: scaleUsingWidth(16),
          paddingTop: 0,
          gap: scaleUsingHeight(8),
        }}
      >
        <View style={{ flex: 1 }}>
          {/* A tab chosen in an earlier list would be left again once the new one is there. */}
          <Loaded {...loading} data={loading.isLoading ? null : mandates} placeholder={PLACEHOLDER}>
            {() => (
              <>
                <Tabs
                  activeId={tab}
                  data={tabs.map(({ id, text }) => ({
                    id,
                    label: t(text),
                    onChange: () => setChosen({ tab: id, of: mandates }),
                  }))}
                />
                <ScrollView
                  style={{ flex: 1, marginHorizontal: scaleUsingWidth(-16) }}
                  contentContainerStyle={{ padding: scaleUsingWidth(16) }}
                >
                  <MandatesList mandates={groups[tab]} tab={tab} />
                </ScrollView>
              </>
            )}
          </Loaded>
        </View>
        <Buttons.Primary
          label={t('mandates.actions.add')}
          icon={Plus}
          withoutSpacing
          noMargin
          onPress={() => navigation.navigate('MANDATE_ADD_MODAL')}
        />
        {groups[tab].length === 0 && (
          <Buttons.Ternary
            label={t('mandates.information.button')}
            withoutSpacing
            onPress={() => navigation.navigate('MANDATE_INFORMATION')}
          />
        )}
      </View>
    </WhitePage>
  );
}
