const { CodeGenerator } = require('expo/config-plugins');

/** Inserts lines into a source file of a native project: as many lines below the anchor as the offset says, 0 for above it. */
module.exports = (file, tag, anchor, offset, newSrc) => {
  file.contents = CodeGenerator.mergeContents({
    src: file.contents,
    newSrc,
    tag,
    anchor,
    offset,
    comment: '//',
  }).contents;
};
