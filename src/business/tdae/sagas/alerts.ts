import { put } from 'redux-saga/effects';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { type TextKey, t } from '@/core/texts/I18n';

type Alert = { title: TextKey; message: TextKey };

export const showSuccess = ({ title, message }: Alert) =>
  put(setAlertMessage({ title: t(title), message: t(message), type: EnumTypeAlert.Success }));
