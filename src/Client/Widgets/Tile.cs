using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>Something that a place gives: its picture on a cream square whose rim tells how things stand, and the count below.</summary>
public sealed class Tile : Component
{
    public const float Size = 76, MiniSize = 50;

    public Image Face = null!;
    public Image Picture = null!;
    public CountTag Count = null!;

    /// <summary>Green, orange or red; none is pale.</summary>
    public Tone? Rim { set => Face.Sprite = new(value is null ? "tile" : $"tile/{value}"); }

    public void Show(Sprite? cargo, string count = "", Tone? rim = null, bool isBoosted = false)
    {
        (Picture.Sprite, Rim) = (cargo, rim);
        Count.Show(count, isBoosted ? Tone.Purple : Tone.Navy);
    }

    public static Tile Create(Spot parent, float size = Size)
    {
        var face = Part.Picture(parent, "tile").Sized(size, size);
        return face.Object.Add(new Tile { Face = face, Picture = Part.Slot(face).Covering(0.78f), Count = CountTag.Create(face).Hidden() });
    }
}
