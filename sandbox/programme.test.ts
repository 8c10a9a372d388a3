import type { RelationSkuRecord } from '../src/base/records/partner';
import type { ProductRecord } from '../src/base/records/product';
import type { UserRecord } from '../src/base/records/account';
import { trySandbox } from './testing';

test("a reseller sells under her agreements; a garment leaves its supplier with the supplier's SKU", async () => {
  const sandbox = await trySandbox();
  const me = await sandbox.signIn('reseller');
  const { partner } = (await me.ask<UserRecord>('GET /users/{user}')).body;
  const skus = async () => (await me.ask<RelationSkuRecord[]>(`GET /partners/${partner!.id}/skus`)).body;
  const [sol, lara] = await skus();
  expect([sol!.nextSku, lara!.nextSku]).toEqual(['SOL02', null]);

  const { body: closet } = await me.ask<ProductRecord[]>('GET /products/{user}/user?pageSize=50');
  const own = closet.find(({ sku }) => !sku)!;
  const change = (fields: object) => me.ask<ProductRecord>(`PATCH /products/${own.id}`, fields);
  const given = { sku: sol!.nextSku, partnerRelation: sol!.partnerRelation.id };
  expect((await change(given)).body).toMatchObject({
    sku: 'SOL02',
    partnerRelation: sol!.partnerRelation,
  });
  expect((await skus())[0]!.nextSku).toBe('SOL03');
  expect((await change({ sku: 'SOL02', partnerRelation: null })).body.partnerRelation).not.toBeNull();
  expect((await change({ sku: null, partnerRelation: null })).body.partnerRelation).toBeNull();

  const stranger = await sandbox.signIn('showroom-reseller');
  expect(await stranger.ask(`GET /partners/${partner!.id}/skus`)).toMatchObject({ status: 403 });
  await sandbox.stop();
});
