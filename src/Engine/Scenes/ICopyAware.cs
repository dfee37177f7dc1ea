namespace Engine.Scenes;

/// <summary>A record of a template that keeps something in another form than copies take over.</summary>
public interface ICopyAware
{
    /// <summary>Brings its present state into what will be copied.</summary>
    void BeforeCopy();

    /// <summary>Runs in the copy, once everything that copies take over is there.</summary>
    void AfterCopy();
}
