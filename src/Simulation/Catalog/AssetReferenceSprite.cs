using Engine.Pictures;
using Engine.Storage;
using Newtonsoft.Json;

namespace Simulation.Catalog;

/// <summary>A picture that is made when somebody first wants to see it.</summary>
[JsonConverter(typeof(NameConverter))]
public sealed record AssetReferenceSprite(string Name)
{
    /// <summary>Makes the picture and answers on the main thread; with none when it can't be had.</summary>
    public static Action<string, Action<Sprite?>> Loader { get; set; } = (name, loaded) => Resources.LoadAsync<Sprite>(name, loaded, () => loaded(null));

    public void Load(Action<Sprite?> loaded) => Loader(Name, loaded);
}
