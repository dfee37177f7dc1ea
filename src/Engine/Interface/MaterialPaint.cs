using Engine.Interface.Quads;
using Engine.Pictures;

namespace Engine.Interface;

/// <summary>The way of drawing that a material's name asks for. A name that says nothing of this kind means the usual way.</summary>
internal static class MaterialPaint
{
    public static Paint Of(Material? material) => material?.Name switch
    {
        null => Paint.Tinted,
        var name when name.Contains("Colorized") => Paint.Colorized,
        var name when name.Contains("Silhouette") => Paint.Silhouette,
        var name when name.Contains("Shine") => Paint.Shining,
        _ => Paint.Tinted,
    };
}
