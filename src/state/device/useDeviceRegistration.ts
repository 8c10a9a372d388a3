import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '../hooks';
import { registerDeviceAfterLogin } from './registration';

/** Tells the server of this phone a while after each sign-in or start, when the app has time for it. */
export function useDeviceRegistration(): void {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(({ auth }) => auth.isLoggedIn);
  useEffect(() => {
    if (!isLoggedIn) return undefined;
    const timer = setTimeout(() => void dispatch(registerDeviceAfterLogin()), 5000);
    return () => clearTimeout(timer);
  }, [dispatch, isLoggedIn]);
}
