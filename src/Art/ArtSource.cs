using Art.Models;
using Art.Pictures;
using Art.Sound;
using Engine.Drawing;
using Engine.Pictures;
using Engine.Sound;
using Engine.Storage;

namespace Art;

/// <summary>Hands out everything that this code makes, by name: pictures, models and sounds.</summary>
public sealed class ArtSource : IResourceSource
{
    public object? Load(string path, Type type)
    {
        if (type == typeof(Sprite)) return Gallery.Find(path) is null ? null : new Sprite(path);
        if (type == typeof(Model)) return ModelBook.Find(path);
        if (type == typeof(AudioClip)) return SoundBook.Load(path);
        return null;
    }
}
