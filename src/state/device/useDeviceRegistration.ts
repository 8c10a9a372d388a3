import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '../hooks';
import { registerDeviceAfterLogin } from './registration';

/** Tells the server of this phone whenever somebody is signed in. */
export function useDeviceRegistration(): void {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(({ auth }) => auth.isLoggedIn);
  useEffect(() => {
    if (isLoggedIn) void dispatch(registerDeviceAfterLogin());
  }, [dispatch, isLoggedIn]);
}
