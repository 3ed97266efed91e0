/*
 * Shows a web form under a count of the submissions it reports.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { TypeformEmbed } from '@/ui/forms/TypeformEmbed';
import { Note } from './Note';

export function EmbeddedFormSection() {
  // Raised through an updater function, so two submissions reported before a redraw still count as
  // two.
  const [submissions, setSubmissions] = useState(0);
  return (
    <View style={{ flex: 1, padding: 16, backgroundColor: 'white' }}>
      <Note text={`Soumissions signalées : ${submissions}`} />
      <TypeformEmbed
        url="https://formulaires.example/essai#email=zo%C3%A9@example.fr&company_name=L'Ami%20%26%20Fils"
        onSubmit={() => setSubmissions((count) => count + 1)}
      />
    </View>
  );
}
