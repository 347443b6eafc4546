// oxlint-disable-next-line unicorn/require-module-specifiers -- phones scroll by touch, and draw no lasting scroll bars
export {};
