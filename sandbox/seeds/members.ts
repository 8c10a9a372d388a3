/*
 * Lists the accounts of the reseller programme as plain rows, which `usualSeeds` passes to
 * `addAccounts`. A row holds the account's key, a dotted user name, the full name, a description
 * and, if needed, fields that differ from an ordinary account. Other seeds find accounts by the
 * key, so renaming "supplier" or "reseller-1" here breaks the lookups in consignment.ts. The role
 * shows the step of joining, but not completely: the accounts in training, trained and failed
 * share one role and differ only in their key and texts.
 */
import type { Row } from './people';

/**
 * Several rows share this one object, and the other below. A row that needs something more must
 * spread it into a new object, as "supplier-3" does to have no picture; changing the shared one
 * would affect every row that uses it.
 */
const supplier = { roles: ['ROLE_SUPPLIER'] };
const reseller = { roles: ['ROLE_RESELLER'] };

/**
 * Members of the programme: the partners of "supplier" and "reseller", one for each relation, and users at
 * every step of joining. They are added after all others, so that none of them follows, likes or buys by
 * chance.
 */
export const members: Row[] = [
  ['supplier', 'pilar.guarda', 'Pilar Guarda', 'Supplier with a reseller in every state', supplier],
  [
    'supplier-waiting',
    'wanda.espera',
    'Wanda Espera',
    'Supplier who waits for a reseller',
    { roles: ['ROLE_SUPPLIER_PENDING'] },
  ],
  [
    'supplier-3',
    'tina.baul',
    'Tina Baúl',
    'Supplier whom the reseller has to answer; no picture',
    { ...supplier, picture: null },
  ],
  ['supplier-4', 'olga.placard', 'Olga Placard', 'Supplier whom the reseller has to answer today', supplier],
  ['supplier-5', 'mara.firma', 'Mara Firma', 'Supplier who has signed before the reseller', supplier],
  ['supplier-6', 'lia.tarda', 'Lía Tarda', 'Supplier whom the reseller waits for', supplier],
  ['supplier-7', 'nora.pocas', 'Nora Pocas', 'Had an agreement with the reseller', supplier],
  ['supplier-8', 'rosa.otra', 'Rosa Otra', 'Had one that ended for a reason that no longer exists', supplier],
  ['supplier-9', 'ema.chau', 'Ema Chau', 'Had one that ended without a reason', supplier],
  ['reseller-1', 'gala.vende', 'Gala Vega', 'Sells for the supplier since last month', reseller],
  ['reseller-2', 'cata.feria', 'Catalina Feria', 'Sells for the supplier since half a year', reseller],
  ['reseller-3', 'bianca.ok', 'Bianca Oca', 'Has signed before the supplier', reseller],
  ['reseller-4', 'irma.piensa', 'Irma Piensa', 'Has to answer the supplier', reseller],
  ['reseller-5', 'dalia.fin', 'Dalia Fin', 'Sold for the supplier until three days ago', reseller],
  ['reseller-6', 'ines.antes', 'Inés Antes', 'Sold for the supplier until last week', reseller],
  ['reseller-eligible', 'ely.lista', 'Elisa Lista', 'Ten sales with five stars: may ask to be a reseller'],
  [
    'reseller-review',
    'rena.pide',
    'Renata Pide',
    'Her request to be a reseller is under review',
    { roles: ['ROLE_RESELLER_PENDING'] },
  ],
  [
    'reseller-training',
    'tami.mira',
    'Tamara Mira',
    'Future reseller who has watched no video yet',
    { roles: ['ROLE_RESELLER_PENDING_EVALUATION'] },
  ],
  [
    'reseller-trained',
    'vale.sabe',
    'Valeria Sabe',
    'Future reseller who has watched every video',
    { roles: ['ROLE_RESELLER_PENDING_EVALUATION'] },
  ],
  [
    'reseller-failed',
    'flor.repite',
    'Florencia Repite',
    'Future reseller who did not pass the evaluation',
    { roles: ['ROLE_RESELLER_PENDING_EVALUATION'] },
  ],
  [
    'reseller-waiting',
    'sofi.casi',
    'Sofía Casi',
    'Reseller without a supplier yet',
    { roles: ['ROLE_RESELLER_PENDING_MATCH'] },
  ],
  ['reseller-paused', 'paz.pausa', 'Paz Pausa', 'Reseller who wants no new suppliers', reseller],
];
