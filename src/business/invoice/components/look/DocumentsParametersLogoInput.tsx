/*
 * Puts the logo's upload row on a white card. The parent owns the address: `UploadImage` stores
 * the picture first and then reports the new address, which has to come back as `logo` to be
 * shown.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { WhiteRoundedContainer } from '@/ui/list/WhiteRoundedContainer';
import { UploadImage } from './UploadImage';

type DocumentsParametersLogoInputProps = {
  logo: string;
  /**
   * Not called when the choice is cancelled or the upload fails.
   */
  onChange: (logo: string) => void;
  style?: StyleProp<ViewStyle>;
};

/** The logo on the company's documents. */
export const DocumentsParametersLogoInput = ({
  logo,
  onChange,
  style,
}: DocumentsParametersLogoInputProps) => (
  <WhiteRoundedContainer
    shadowed
    radius={16}
    withDefaultPadding={false}
    containerStyle={[{ alignSelf: 'stretch' }, style]}
  >
    <UploadImage image={logo} onChange={onChange} />
  </WhiteRoundedContainer>
);
