namespace Engine.Tests.Scenes;

/// <summary>Something of the game that no template can set.</summary>
public sealed class Model;
