namespace Engine.Storage;

/// <summary>Comes with the game or is made by its code, once for everybody: copies of scene objects share it.</summary>
public interface IAsset;
