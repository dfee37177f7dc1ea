using Engine.Pictures;

namespace Engine.Drawing;

/// <summary>The plain ones, shared by most of what is drawn.</summary>
public static class Materials
{
    public static readonly Material Solid = new("solid");
    public static readonly Material Water = new("water") { Surface = Surface.Water };
    public static readonly Material Layer = new("layer") { Surface = Surface.Layer };
    public static readonly Material Ink = new("ink") { Surface = Surface.Ink };
    public static readonly Material Light = new("light") { Surface = Surface.Light };
}
