const [, number = 1] = /\.data(\d+)\/*$/.exec(process.env.DATA_DIR ?? '') ?? [];

/**
 * A data folder to suggest in place of the chosen one. It is beside the usual one, where a restart deletes nothing.
 * CommonJS, because the back-end's tests load it too.
 */
const OTHER_FOLDER = `.data${Number(number) + 1}`;

module.exports = { OTHER_FOLDER };
