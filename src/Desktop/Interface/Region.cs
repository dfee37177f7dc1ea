namespace Desktop.Interface;

/// <summary>A place on the texture page, and how far from its anchor the picture starts.</summary>
public readonly record struct Region(short X, short Y, short Width, short Height, short Left = 0, short Top = 0);
