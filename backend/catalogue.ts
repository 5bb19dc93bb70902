/*
 * Offers the products of the online store as pages, single articles and categories, and answers
 * what accessories fit a model. The lists under /buy_accessories, /collections and
 * /collection_categories go through visitedStore, which notes the requested country on the
 * account. Single products are then shown by shownTo with the country noted last, so they need no
 * country of their own. Ids come in two kinds: a product has one, and each of its sizes is an
 * article with an id derived from it.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Account } from './data/accounts.ts';
import { type Article, articleById, articlesOf, pictureOf, productIn, stockOf } from './data/baskets.ts';
import { countryById } from './data/countries.ts';
import { inLocale } from './data/localText.ts';
import { accessoriesFor, categories, collectionOf, type Product, productById } from './data/products.ts';
import { Refusal } from './refusal.ts';
import { signedInAccount } from './sessions.ts';
import type { Store } from './store.ts';
import { localeOf, numberOf, queryOf } from './values.ts';
import { ownVehicle } from './vehicles.ts';

type ProductRequest = FastifyRequest<{ Params: { id: string } }>;

/** What the online store sells: accessories by vehicle, and collections by category. */
export function catalogueRoutes(app: FastifyInstance, store: Store): void {
  app.get('/buy_accessories', request => pageOf(store, request, accessoriesFor(numberOf(queryOf(request).model_id))));

  app.get('/buy_accessories/:id', (request: ProductRequest) => {
    const article = articleById(numberOf(request.params.id));
    // Covers both an unknown id and an article that belongs to a collection.
    if (article?.product.category !== 'accessories') throw unknownProduct();
    return { product: shownTo(store, request, article) };
  });

  app.get('/collection_categories', request => {
    // Called for its effect: it refuses a country without a store and remembers the valid one.
    visitedStore(store, request);
    // The id is the position in categories counted from 1, and /collections turns it back by
    // subtracting 1. Both rely on the same order of keys.
    return Object.entries(categories).map(([key, name], index) => {
      const [newest] = collectionOf(key);
      return {
        id: index + 1,
        name: key,
        image_link: newest && pictureOf(store.brand, newest),
        alias_name: inLocale(name, localeOf(request)),
      };
    });
  });

  app.get('/collections', request => {
    const category = Object.keys(categories)[numberOf(queryOf(request).category_id) - 1] ?? '';
    return pageOf(store, request, collectionOf(category));
  });

  app.get('/collections/:id', (request: ProductRequest) => {
    // The id is that of an article, and dropping its last digit gives the product: 3052 leads to
    // product 305. So the id of any size answers all the sizes.
    const product = productById(Math.floor(numberOf(request.params.id) / 10));
    if (!product || product.category === 'accessories') throw unknownProduct();
    return articlesOf(product).map(article => shownTo(store, request, article));
  });

  // The ids here are product ids. The number equals the product_id that productIn gives the first
  // size, such as AC3050 for product 305.
  app.get('/models/:id/accessories', (request: ProductRequest) =>
    accessoriesFor(numberOf(request.params.id)).map(product => ({
      id: product.id,
      name: inLocale(product.name, localeOf(request)),
      description: `<p>${inLocale(product.about, localeOf(request))}</p>`,
      image_url: pictureOf(store.brand, product),
      number: `AC${product.id}0`,
    })),
  );

  app.post('/models/accessories/callback', request => {
    const query = queryOf(request);
    ownVehicle(store, request, query.car_id);
    // Takes a product id, as /models/:id/accessories gives it, not an article id. The country
    // below only has to exist; whether it has an online store is not asked.
    if (productById(numberOf(query.accessory_id))?.category !== 'accessories') throw unknownProduct();
    if (!countryById(numberOf(query.country_id))) throw new Refusal(422, 'unknown_country');
    return {};
  });
}

const pageSize = 8;

function pageOf(store: Store, request: FastifyRequest, products: Product[]) {
  // Pages count from 1. With 17 products there are 3 pages, and page 3 cuts from 16 to 24 and
  // shows one product. A page beyond the last is empty and counts as last_page.
  const page = Math.max(1, numberOf(queryOf(request).page));
  const pages = Math.max(1, Math.ceil(products.length / pageSize));
  const shown = products.slice((page - 1) * pageSize, page * pageSize);
  // Has to run before shownTo, which reads the country that this call stores. Otherwise the page
  // would show the prices of the store visited before.
  visitedStore(store, request);
  // A list shows each product once, in its first size. A product without sizes drops out, though
  // count still includes it.
  return {
    products: shown.flatMap(product => articlesOf(product).slice(0, 1)).map(first => shownTo(store, request, first)),
    pagination: {
      current_page: page,
      prev_page: page > 1 ? page - 1 : null,
      next_page: page < pages ? page + 1 : null,
      limit_value: pageSize,
      total_pages: pages,
      count: products.length,
      first_page: page === 1,
      last_page: page >= pages,
    },
  };
}

function shownTo(store: Store, request: FastifyRequest, article: Article) {
  const { storeCountryId } = signedInAccount(store, request);
  const left = stockOf(store.data.stock, article);
  return productIn(localeOf(request), store.brand, storeCountryId, article, left);
}

/** Only lists name a country. What the user opens and buys next is priced as in the last one that he saw. */
function visitedStore(store: Store, request: FastifyRequest): Account {
  const account = signedInAccount(store, request);
  const country = countryById(numberOf(queryOf(request).country_id));
  if (!country) throw new Refusal(422, 'unknown_country');
  if (!country.buyOnline) throw new Refusal(422, 'no_store', 'There is no online store in this country.');
  // Set only after both checks, so a refused country leaves the earlier one in place. A basket
  // with goods from another country is kept, but add_item then refuses to add to it.
  account.storeCountryId = country.id;
  return account;
}

const unknownProduct = () => new Refusal(404, 'unknown_product', 'The store has no such product.');
