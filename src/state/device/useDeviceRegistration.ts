import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '../hooks';
import { registerDeviceAfterLogin } from './registration';

/** Registers this phone after each sign-in or start, but some seconds later, when the first page is there. */
export function useDeviceRegistration(): void {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(({ auth }) => auth.isLoggedIn);
  useEffect(() => {
    if (!isLoggedIn) return undefined;
    const timer = setTimeout(() => void dispatch(registerDeviceAfterLogin()), 5000);
    return () => clearTimeout(timer);
  }, [dispatch, isLoggedIn]);
}
