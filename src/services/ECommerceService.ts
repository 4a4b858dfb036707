import { list } from './answers';
import { apiClient } from './apiClient';
import type { Shop } from './types/home';

export const ECommerceService = {
  GET_E_COMMERCES: () => list(apiClient.get<Shop[]>('/user-api/ecommerces')),
};
