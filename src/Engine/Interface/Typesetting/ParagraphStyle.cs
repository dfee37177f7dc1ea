/*
 * Sets the look that tags build on; when any value differs, TextBlock shapes all its paragraphs
 * anew.
 */
using Engine.Pictures;

namespace Engine.Interface.Typesetting;

internal readonly record struct ParagraphStyle(Font Font, float Size, bool ReadsTags, bool IsBold = false, bool IsItalic = false);
