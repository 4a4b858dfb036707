import { getRandomValues } from 'expo-crypto';

/** The phone's script engine has no secure random numbers of its own; libraries look for them here. */
const scope = globalThis as { crypto?: { getRandomValues?: unknown } };
scope.crypto ??= {};
scope.crypto.getRandomValues ??= getRandomValues;
