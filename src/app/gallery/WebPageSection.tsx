/*
 * Lists links that open the web view screen with differing parameters, to compare how it copes
 * with each.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { Typography } from '@/design-system/components/typography/Typography';
import { SETTINGS } from '@/settings';
import { GalleryPage } from './GalleryPage';

/**
 * The key is the link's text, the value the parameters handed to the screen. Without a store
 * address in the settings, the first two fall back to an empty one.
 */
const PAGES = {
  'Une page': { uri: SETTINGS.PLAY_STORE ?? '', title: 'Assurance perte de revenus' },
  'Une page sans titre': { uri: SETTINGS.PLAY_STORE ?? '' },
  'Une adresse où personne ne répond': {
    uri: 'http://localhost:9/identite?jeton=secret',
    title: 'Assurance',
  },
  'Une adresse vide': { uri: '' },
};

export function WebPageSection() {
  // The links use push, which adds a new screen at each press instead of returning to an open one.
  const navigation = useNavigation<Navigation>();
  return (
    <GalleryPage>
      {Object.entries(PAGES).map(([name, params]) => (
        <Typography.Link
          key={name}
          text={name}
          onPress={() => navigation.push('APP', { screen: 'APP_WEBVIEW', params })}
        />
      ))}
    </GalleryPage>
  );
}
