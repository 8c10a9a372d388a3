/** What the app asks before anything else. The spelling is the app's. */
export const firstHeartbeat = {
  'maintainance-app': false,
  'min-app-version': '1.0.0',
  'recommended-app-version': '1.0.0',
  social_login: true,
};
export type Heartbeat = typeof firstHeartbeat;
