/*
 * Draws one owner as a row: a badge with the initials, the name above the birth date, and two icon
 * buttons. The row keeps no state and changes nothing itself. Which owner an edit or a deletion
 * concerns is settled by the callbacks that the parent passes in.
 */
import { View } from 'react-native';
import type { BeneficialOwner } from '@/business/corporate/corporateTypes';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { DeleteTrash } from '@/ui/icons/DeleteTrash';
import { Pen } from '@/ui/icons/Pen';
import { InitialsBadge } from '@/ui/list/InitialsBadge';

const ICON = { padding: scaleUsingWidth(6) };

type BeneficialOwnerRowProps = { owner: BeneficialOwner; onEdit: () => void; onDelete: () => void };

export function BeneficialOwnerRow({ owner, onEdit, onDelete }: BeneficialOwnerRowProps) {
  const { t } = useTranslation();
  // The register may know less of an owner than the form asks for.
  const names = [owner.firstName, owner.lastName].filter(Boolean) as string[];
  // Only names that are present and not empty get this far, so there is no stray space, and taking
  // the first letter for the badge can't fail. "Ada" without a last name gives "Ada" and the badge
  // "A"; with neither name both texts are empty.
  const name = names.join(' ');
  // An empty birth date counts as missing too: a text in the danger colour takes its place. The
  // button labels contain the name, so that they differ from row to row.
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        gap: scaleUsingWidth(4),
        paddingVertical: scaleUsingHeight(10),
        borderBottomWidth: 1,
        borderBottomColor: THEME.info[100],
      }}
    >
      <InitialsBadge text={names.map((each) => each[0].toUpperCase()).join('')} />
      <View style={{ flex: 1, marginLeft: scaleUsingWidth(8) }}>
        <Typography.Text text={name} family="MUKTA_BOLD" weight="H4" />
        <Typography.Text
          text={owner.birthdate || t('screens.kyc.company.beneficialOwners.dateUnknown')}
          family="MUKTA_REGULAR"
          weight="H5"
          color={owner.birthdate ? THEME.info[500] : THEME.danger.default}
        />
      </View>
      <Buttons.Icon
        icon={<Pen size={24} color={THEME.info[800]} />}
        label={`${t('common.edit')} ${name}`}
        onPress={onEdit}
        style={ICON}
      />
      <Buttons.Icon
        icon={<DeleteTrash size={24} color={THEME.danger.default} />}
        label={`${t('common.delete')} ${name}`}
        onPress={onDelete}
        style={ICON}
      />
    </View>
  );
}
