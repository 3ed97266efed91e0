/*
 * Shows each listed badge status at three sizes, a row per size, and then the logo badge with and
 * without a picture.
 */
import { View } from 'react-native';
import { THEME } from '@/core/brand/theme';
import { BadgeContainer, type BadgeStatus } from '@/design-system/components/badges/BadgeContainer';
import { LogoBadge } from '@/design-system/components/badges/LogoBadge';
import { GalleryPage } from './GalleryPage';
import { PICTURE } from './picture';

/**
 * Written by hand: the type refuses an unknown status, but does not ask for a new one to be added
 * here.
 */
const STATUSES: BadgeStatus[] = ['none', 'sync', 'unlink', 'danger', 'delete', 'success'];

export function BadgesSection() {
  // The plain coloured view fills its container, so that the container's size and the badge's
  // place on it can be seen.
  return (
    <GalleryPage>
      {[20, 40, 80].map((size) => (
        <View key={size} style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12 }}>
          {STATUSES.map((status) => (
            <BadgeContainer key={status} status={status} size={size}>
              <View style={{ width: '100%', height: '100%', backgroundColor: THEME.primary[90] }} />
            </BadgeContainer>
          ))}
        </View>
      ))}
      <View style={{ flexDirection: 'row', gap: 12 }}>
        <LogoBadge />
        <LogoBadge size={80} status="sync" />
        <LogoBadge size={80} status="success" providerUri={PICTURE} />
      </View>
    </GalleryPage>
  );
}
