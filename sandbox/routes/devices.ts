/*
 * Keeps the devices of users and, apart from them, the map from push tokens to user ids.
 * Registering a device or changing its token first calls claim, which clears that token on devices
 * of other accounts. Device records have the field names of the answer, since they are returned as
 * they are stored.
 */
import { member } from '../core/call';
import { filled, optional, text } from '../core/fields';
import { refuse } from '../core/refuse';
import type { Market, User } from '../data/model';

/**
 * A device of another user gives the same 404 as an unknown id.
 */
function ownDevice(market: Market, me: User, wanted: number) {
  const device = market.devices.find((one) => one.id === wanted && one.user === me.id);
  if (!device) throw refuse(404, 'No such device');
  return device;
}

/**
 * A phone belongs to the account that used it last. Otherwise nobody could try both buying and selling on one
 * phone, because sales between two accounts of the same phone are refused.
 */
function claim(market: Market, me: User, token: string) {
  for (const device of market.devices) {
    // The other account keeps its device and loses just the token. The user's own devices are
    // passed over, even with the same token.
    if (device.user !== me.id && device.device_token === token) device.device_token = null;
  }
}

export const devices = [
  member('GET /users/{user}/devices', {}, ({ me, market }) =>
    market.devices.filter((device) => device.user === me.id),
  ),
  member(
    'POST /devices',
    {
      body: {
        adjustId: optional(text),
        os: optional(text),
        osVersion: text,
        appVersion: text,
        deviceToken: filled,
      },
    },
    ({ me, market, body }) => {
      // The search covers the devices of all accounts, so an installation is registered once
      // overall. Without an adjustId there is nothing to compare. Refusing before claim leaves the
      // tokens as they were.
      if (body.adjustId && market.devices.some((one) => one.adjust_id === body.adjustId)) {
        throw refuse(409, 'This installation is known');
      }
      claim(market, me, body.deviceToken);
      const device = {
        id: market.newId(),
        user: me.id,
        adjust_id: body.adjustId ?? null,
        device_token: body.deviceToken,
        os_version: body.osVersion,
        app_version: body.appVersion,
      };
      market.devices.push(device);
      return device;
    },
  ),
  member(
    'PATCH /devices/{id}',
    { body: { osVersion: optional(text), appVersion: optional(text) } },
    ({ me, market, path, body }) => {
      const device = ownDevice(market, me, path.id);
      // A version that is left out keeps its stored value.
      device.os_version = body.osVersion ?? device.os_version;
      device.app_version = body.appVersion ?? device.app_version;
      return device;
    },
  ),
  member('PATCH /devices/{id}/token', { body: { deviceToken: filled } }, ({ me, market, path, body }) => {
    claim(market, me, body.deviceToken);
    return Object.assign(ownDevice(market, me, path.id), { device_token: body.deviceToken });
  }),

  member('POST /communication/pushes/{token}/tokens', {}, ({ me, market, path }) => {
    // A token has one owner in the map, so the last account to register it takes it over.
    market.pushTokens.set(path.token, me.id);
  }),
  member('DELETE /communication/pushes/{token}/token', {}, ({ me, market, path }) => {
    // If the token has passed from user 7 to user 9, a late request of user 7 must not remove the
    // entry of user 9.
    if (market.pushTokens.get(path.token) === me.id) market.pushTokens.delete(path.token);
  }),
];
