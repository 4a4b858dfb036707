import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { ofSession } from '@/services/session';
import { type Field, type Person, problemOf } from './person';

/** Above the field, so that its label is seen too. */
const ROOM = 12;

/** Whoever goes back and comes again finds what he or she has entered, until the sign-out. */
const entered = ofSession(() => new Map<string, Person>());

/** The entries of a form about a person, and what is said about them. */
export const usePersonForm = (begin: () => Person) => {
  const [initial] = useState(begin);
  const [entries] = useState(() => entered());
  const key = JSON.stringify(initial);
  const [person, setPerson] = useState(() => entries.get(key) ?? initial);
  useEffect(() => void entries.set(key, person), [entries, key, person]);
  /** Fields whose problem is told: nobody is blamed for what he or she has not reached yet. */
  const [told, setTold] = useState<Field[]>([]);
  const scrollRef = useRef<Pick<ScrollView, 'scrollTo'>>(null);
  const places = useRef<Partial<Record<Field, number>>>({});

  const change = (entries: Partial<Person>) => setPerson((before) => ({ ...before, ...entries }));

  return {
    /** What was known before anything was entered. */
    initial,
    person,
    change,
    scrollRef,
    type: (field: Field) => (text: string) => change({ [field]: text }),
    errorOf: (field: Field) => told.includes(field) && problemOf(person, field),
    /** The person has gone on to another field. */
    leave: (field: Field) => () => {
      if (person[field]) setTold((before) => [...before, field]);
    },
    isComplete: (fields: Field[]): boolean => !fields.some((field) => problemOf(person, field)),
    /** Tells the first thing that is missing and shows where. False when nothing is. */
    tellMissing: (fields: Field[]): boolean => {
      const missing = fields.find((field) => problemOf(person, field));
      if (!missing) return false;
      setTold([missing]);
      scrollRef.current?.scrollTo({ y: Math.max(0, (places.current[missing] ?? 0) - ROOM) });
      return true;
    },
    placeOf:
      (field: Field) =>
      ({ nativeEvent }: LayoutChangeEvent) => {
        places.current[field] = nativeEvent.layout.y;
      },
  };
};

export type PersonForm = ReturnType<typeof usePersonForm>;
