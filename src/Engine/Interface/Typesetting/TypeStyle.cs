using Engine.Pictures;

namespace Engine.Interface.Typesetting;

/// <summary>All that decides about the shape and width of letters. The size is in canvas units.</summary>
public readonly record struct TypeStyle(Font Font, float Size, bool IsBold = false, bool IsItalic = false);
