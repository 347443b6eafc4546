/*
 * Translates the result of the iOS tracking prompt into an `IOS_ATT_STATUS`. Without the prompt it
 * answers at once, and a status other than granted or denied becomes `NOT_DETERMINED`.
 */
import { isAvailable, PermissionStatus, requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { IOS_ATT_STATUS, type RequestTracking } from './types';

export const requestTracking: RequestTracking = async () => {
  if (!isAvailable()) return IOS_ATT_STATUS.UNAVAILABLE;
  const { status } = await requestTrackingPermissionsAsync();
  if (status === PermissionStatus.GRANTED) return IOS_ATT_STATUS.AUTHORIZED;
  // A restricted device (a child's, a company's) also reports "denied" here.
  return status === PermissionStatus.DENIED ? IOS_ATT_STATUS.DENIED : IOS_ATT_STATUS.NOT_DETERMINED;
};
