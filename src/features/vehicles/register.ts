import '#blocks/vehicles/register.ts';
