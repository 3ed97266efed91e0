/*
 * Puts two tabs over one content area: the current declaration and the archived ones. The active
 * tab's id is held here in local state, and the Tabs component changes it through the setter given
 * to each entry.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useTdaeHomeActionSheet } from '@/business/tdae/hooks/useTdaeHomeActionSheet';
import { EnumTdaeDeclarationTabs } from '@/business/tdae/tdaeConstants';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { WhitePage } from '@/ui/pages/WhitePage';
import { Tabs } from '@/ui/tabs/Tabs';
import { DeclarationArchived } from './DeclarationArchived';
import { DeclarationInProgress } from './DeclarationInProgress';

/** What a company that has taken the declaration service has to do, and has done. */
export function TdaeDeclarationHome() {
  const { t } = useTranslation();
  // Opens on the current declaration each time the screen mounts, since the choice isn't stored
  // elsewhere.
  const [activeTab, setActiveTab] = useState<string>(EnumTdaeDeclarationTabs.InProgress);
  useTdaeHomeActionSheet();

  // Only the active tab's content is mounted. A switch unmounts the other one, and with it any
  // local state such as the scroll position. Any id other than InProgress shows the archive, so a
  // third tab would need a branch of its own.
  return (
    <WhitePage headerSize="large" outsideTabNavigation>
      <View style={{ alignSelf: 'stretch', paddingHorizontal: scaleUsingWidth(16) }}>
        <Tabs
          activeId={activeTab}
          data={[
            {
              id: EnumTdaeDeclarationTabs.InProgress,
              label: t('screens.services.urssaf.declaration.home.inProgress'),
              onChange: setActiveTab,
            },
            {
              id: EnumTdaeDeclarationTabs.Archived,
              label: t('screens.services.urssaf.declaration.home.archived'),
              onChange: setActiveTab,
            },
          ]}
        />
      </View>
      <View style={{ flex: 1, alignSelf: 'stretch' }}>
        {activeTab === EnumTdaeDeclarationTabs.InProgress ? (
          <DeclarationInProgress />
        ) : (
          <DeclarationArchived />
        )}
      </View>
    </WhitePage>
  );
}
