/*
 * Draws the bank's name, a translated heading and a line with either the alert's title or the
 * names of the loaded countries. Loading starts after the first drawing. A failure is dispatched
 * as an alert to the store, from where this same screen reads it back.
 */
import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ToolsApi } from '@/business/corporate/ToolsApi';
import { EnumTypeAlert, selectAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { BRAND_CONFIG } from '@/core/brand/brandConfig';
import { THEME } from '@/core/brand/theme';
import { getErrorText } from '@/core/errors/getErrorText';
import { useAsync } from '@/core/sagas/useAsync';
import { useTranslation } from '@/core/texts/I18n';

/** Shows that the pieces meet, until the shell brings the real first screen. */
export function FirstScreen() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const alert = useSelector(selectAlert);
  const [load, { data }] = useAsync(ToolsApi.getCountries, {
    onError: (error) =>
      dispatch(
        setAlertMessage({
          title: getErrorText(error, 'errors.front.load_data_failed'),
          type: EnumTypeAlert.Error,
        }),
      ),
  });
  useEffect(() => {
    load();
  }, [load]);

  // An alert's title wins over the names, which appear only while it is null or undefined; with
  // neither, the last line is empty.
  return (
    <View style={{ flex: 1, justifyContent: 'center', gap: 16, padding: 24, backgroundColor: THEME.white }}>
      <Text style={{ color: THEME.primary.default, fontSize: 32 }}>{BRAND_CONFIG.internalBankName}</Text>
      <Text>{t('headers.home')}</Text>
      <Text>{alert.title ?? data?.map(({ name }) => name).join(', ')}</Text>
    </View>
  );
}
