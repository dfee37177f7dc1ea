namespace Engine.Scenes;

internal enum LifeStage
{
    /// <summary>Waits for the first activation of its object.</summary>
    New,

    /// <summary>Has been created; others of the same tree may not have been yet.</summary>
    Created,

    /// <summary>Follows every change of its object and its own flag.</summary>
    Ready,
}
