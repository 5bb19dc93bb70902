import * as v from 'valibot';
import { userAddress } from './address.ts';
import { branchModel } from './branch.ts';
import {
  flag,
  integer,
  list,
  optional,
  orNothing,
  reader,
  real,
  record,
  text,
  textOrEmpty,
  wholeList,
} from './json.ts';

/** What the online store sells. Each size is a product of its own. Prices are decimal texts. */
const storeProduct = v.pipe(
  v.unknown(),
  // Some answers wrap a product in an object of its own.
  v.transform(json => (json as { product?: unknown } | null)?.product ?? json),
  record('StoreProduct', {
    id: integer,
    uid: optional(text),
    brand: optional(text),
    product_title: textOrEmpty,
    currency: optional(text),
    price: optional(text),
    /** Empty or zero without a discount. */
    discounted_price: optional(text),
    collection: optional(text),
    link: optional(text),
    image_link: optional(text),
    additional_image_link_1: optional(text),
    additional_image_link_2: optional(text),
    additional_image_link_3: optional(text),
    /** The code that the user sees. */
    product_id: optional(text),
    description: optional(text),
    /** Said of a product of which none is in stock. */
    availability: optional(text),
    /** In stock. */
    quantity: optional(integer),
    /** Its size. */
    variation: optional(text),
  }),
);

const storeCategory = record('StoreCategory', {
  id: integer,
  image_link: optional(text),
  name: textOrEmpty,
  /** Shown in its place. */
  alias_name: optional(text),
});

const productsPage = record('ProductsPage', {
  products: list(storeProduct),
  pagination: optional(record('Pagination', { last_page: optional(flag), total_pages: optional(integer) })),
});

/** What suits a vehicle, shown for information: whoever is interested is called back. */
const modelAccessory = record('ModelAccessory', {
  id: integer,
  name: textOrEmpty,
  /** HTML. */
  description: optional(text),
  image_url: optional(text),
  number: optional(text),
});

export const cartLineItem = record('CartLineItem', {
  id: integer,
  quantity: optional(integer),
  /** Null also if it can't be read: what is in the basket is never hidden from its buyer. */
  product: optional(storeProduct),
  /** Why it can't be bought as it is. */
  error_message: optional(text),
});

const cartSummary = record('CartSummary', {
  /** Without shipping. */
  final_price: optional(text),
  currency: optional(text),
  total_items: optional(integer),
  country_id: optional(integer),
  vat_info: optional(text),
  subtotal: optional(text),
  shipping_cost: optional(text),
  total: optional(text),
  cart_id: optional(text),
  /** Where it is paid, once it has been handed over for that. */
  redirect_url: optional(text),
});

const cart = record('Cart', {
  /** None in an empty one. Any other without its lines would look empty. */
  line_items: v.nullish(
    wholeList(
      v.pipe(
        record('CartEntry', { line_item: cartLineItem }),
        v.transform(({ line_item }) => line_item),
      ),
    ),
    null,
  ),
  additional_information: optional(cartSummary),
  /** Of the user, in the country of the basket. */
  addresses: optional(list(userAddress)),
  /** Where it will be picked up. */
  showroom: optional(branchModel),
});

const storeOrderItem = record('StoreOrderItem', {
  id: integer,
  product_name: textOrEmpty,
  quantity: optional(integer),
  price: optional(real),
  image: optional(text),
  size: optional(text),
  currency: optional(text),
  product_type: optional(text),
  /** Null for what can't be looked at any more. */
  product_id: optional(integer),
});

const storeOrder = record('StoreOrder', {
  id: integer,
  order_id: optional(integer),
  shipping: optional(real),
  /** With shipping. */
  final_total: optional(real),
  total: optional(real),
  currency: optional(text),
  order_status: optional(text),
  tracking_link: optional(text),
  payment_method: optional(text),
  transaction_id: optional(text),
  /** Not the whole order for one of them: after a payment it would count as missing. */
  order_items: list(storeOrderItem),
  order_placed_date: optional(text),
  billing_address: optional(userAddress),
  delivery_address: optional(userAddress),
  showroom: optional(branchModel),
});

export type StoreProduct = v.InferOutput<typeof storeProduct>;
export type StoreCategory = v.InferOutput<typeof storeCategory>;
export type ModelAccessory = v.InferOutput<typeof modelAccessory>;
export type CartLineItem = v.InferOutput<typeof cartLineItem>;
export type CartSummary = v.InferOutput<typeof cartSummary>;
export type Cart = v.InferOutput<typeof cart>;
export type StoreOrderItem = v.InferOutput<typeof storeOrderItem>;
export type StoreOrder = v.InferOutput<typeof storeOrder>;

export const productFromJson = reader(storeProduct);
export const productsFromJson = reader(list(storeProduct));
export const productsPageFromJson = reader(productsPage);
export const storeCategoriesFromJson = reader(list(storeCategory));
export const modelAccessoriesFromJson = reader(list(modelAccessory));
export const cartFromJson = reader(orNothing(cart));
export const storeOrderFromJson = reader(storeOrder);
export const storeOrdersFromJson = reader(list(storeOrder));
