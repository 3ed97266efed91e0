/*
 * Reads the alert from the store and mounts the banner only while there is a title, so deleting
 * the alert removes it at once, without a slide. The banner's close dispatches that deletion.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { deleteAlertMessage, selectAlert } from '@/core/alerts/alertSlice';
import { AlertMessage } from './AlertMessage';

/** Draws the one alert of the application over everything else. */
export function AlertWrapper({ children }: { children: ReactNode }) {
  const dispatch = useDispatch();
  const alert = useSelector(selectAlert);
  return (
    <View style={{ flex: 1 }}>
      {alert.title ? <AlertMessage alert={alert} onClose={() => dispatch(deleteAlertMessage())} /> : null}
      {children}
    </View>
  );
}
