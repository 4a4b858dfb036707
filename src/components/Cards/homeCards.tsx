import type { ComponentType } from 'react';

type HomeCard = 'SmartNavigations' | 'QueNavigation';
type View = ComponentType<any>;

const provided = new Map<HomeCard, View>();

/** The home screen's own cards have their places in the family; their views live with that screen. */
export const provideHomeCards = (views: Record<HomeCard, View>) => {
  provided.set('SmartNavigations', views.SmartNavigations);
  provided.set('QueNavigation', views.QueNavigation);
};

export const homeCard = (name: HomeCard): View => {
  const HomeCardPlace = (props: object) => {
    const Card = provided.get(name);
    return Card ? <Card {...props} /> : null;
  };
  return HomeCardPlace;
};
