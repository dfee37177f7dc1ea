using Engine.Logs;
using Engine.Running;

namespace Engine.Scenes;

/// <summary>A scene on its way: one of its parts is built in each frame, then everything wakes at once. A routine can wait for it.</summary>
public sealed class SceneLoad : Wait
{
    private readonly Scene _scene;
    private readonly Action[] _parts;
    private int _done;

    internal SceneLoad(Scene scene, Action[] parts) => (_scene, _parts) = (scene, parts);

    /// <summary>0 to 1.</summary>
    public float Progress => IsDone ? 1 : _done / (_parts.Length + 1f);
    public bool IsDone { get; private set; }
    public override bool KeepWaiting => !IsDone;

    internal string Name => _scene.Name;

    /// <summary>Builds the rest at once, for whoever has no loading screen to keep alive.</summary>
    public void Finish()
    {
        while (!IsDone) Continue();
    }

    internal void Continue()
    {
        if (IsDone) return;
        if (_done < _parts.Length)
        {
            try { Construction.Build(_scene, _parts[_done]); }
            catch (Exception e) { Log.Exception(e, _scene); }
            _done++;
            return;
        }
        IsDone = true;
        Stage.Open(_scene);
    }
}
