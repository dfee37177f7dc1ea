namespace Engine.Storage;

/// <summary>Gives resources of some kinds by path: files of the game, or pictures and sounds that code makes.</summary>
public interface IResourceSource
{
    /// <summary>None when this source has nothing of that type under the path.</summary>
    object? Load(string path, Type type);
}
