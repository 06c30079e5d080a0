import { isOrtexBuild, isZeltBuild } from '@/core/env/variants';

export const getOemName = () => (isZeltBuild ? 'Zelt' : isOrtexBuild ? 'Rudvalen' : '');
