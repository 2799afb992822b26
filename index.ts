import '@/setup';
