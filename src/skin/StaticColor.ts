/* The skin package's own name for the shared palette. */
export * from '#/common/views/base/StaticColor';
