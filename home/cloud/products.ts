/*
 * Searches one list made of the user's own products and a fixed base, and lets the user add,
 * change and delete their own. The base is built once, when the module loads, and is the same for
 * all users; changes touch only `user.products`.
 */
import {randomUUID} from 'node:crypto';
import {type Operations, Refusal} from './operation';

/** What can be weighed on the kitchen scales, with the nutrition of 100 grams. */
export const products: Operations = {
  'GET /v1/products': ({user, query}) => {
    const wanted = (query.get('search') ?? '').toLowerCase();
    const own = user.products.map(({shared, ...product}) => ({...product, source: 'MY'}));
    // The user's products come before the base. An empty search matches every name.
    const found = [...own, ...productBase].filter(({name}) => name.toLowerCase().includes(wanted));
    const [offset, limit] = [Number(query.get('offset')), Number(query.get('limit'))];
    // `total` counts the matches before paging, so the phone can tell whether more follow.
    return {products: found.slice(offset, offset + limit), total: found.length};
  },

  'GET /v1/products/my': ({user}) => ({userProducts: user.products}),

  'POST /v1/products/my': ({user, body}) => {
    // The type is checked rather than the truth of the value, so that 0 calories pass.
    if (!body.name || typeof body.calories !== 'number') throw new Refusal(400, 'ValidationError');
    // The new id stands after the spread, so it wins over an id in the body.
    user.products.push({...body, id: randomUUID()});
  },

  'PUT /v1/products/my/{productId}': ({user, path, body}) => {
    const product = user.products.find(({id}) => id === path.productId);
    if (!product) throw new Refusal(404, 'NotFound');
    Object.assign(product, body);
  },

  'DELETE /v1/products/my/{productId}': ({user, path}) => {
    if (!user.products.some(({id}) => id === path.productId)) throw new Refusal(404, 'NotFound');
    user.products = user.products.filter(({id}) => id !== path.productId);
  },
};

/** Calories, proteins, fats, carbohydrates. */
const foods: Record<string, [number, number, number, number]> = {
  Баклажан: [24, 1.2, 0.1, 4.5],
  Брокколи: [28, 3, 0.4, 5.2],
  Говядина: [187, 18.9, 12.4, 0],
  Горошек: [73, 5, 0.2, 13.8],
  Индейка: [84, 19.2, 0.7, 0],
  Кабачок: [24, 0.6, 0.3, 4.6],
  Капуста: [27, 1.8, 0.1, 4.7],
  Картофель: [77, 2, 0.4, 16.3],
  Креветки: [95, 18.9, 2.2, 0],
  Кролик: [183, 21.2, 11, 0],
  Кукуруза: [86, 3.3, 1.4, 19],
  Курица: [190, 16, 14, 0],
  Лосось: [208, 20, 13, 0],
  Морковь: [35, 1.3, 0.1, 6.9],
  Перец: [26, 1.3, 0.1, 5.3],
  Рис: [344, 6.7, 0.7, 78.9],
  Свёкла: [42, 1.5, 0.1, 8.8],
  Спаржа: [20, 1.9, 0.1, 3.1],
  Треска: [69, 16, 0.6, 0],
  Тыква: [22, 1, 0.1, 4.4],
  Фасоль: [23, 2.5, 0.3, 3],
  Форель: [97, 19.2, 2.1, 0],
  Шпинат: [22, 2.9, 0.3, 2],
  Яблоко: [52, 0.3, 0.2, 14],
};

/**
 * The second pass adds the suffix to each name with the same nutrition: 24 foods give 48 products.
 * The id is the name itself, so names in `foods` must stay distinct.
 */
const productBase = ['', ' на пару'].flatMap(way =>
  Object.entries(foods).map(([food, [calories, proteinGrams, fatGrams, carbohydratesGrams]]) => ({
    id: `${food}${way}`,
    name: `${food}${way}`,
    calories,
    proteinGrams,
    fatGrams,
    carbohydratesGrams,
    source: way ? 'SHARED' : 'CORVANE',
  })),
);
