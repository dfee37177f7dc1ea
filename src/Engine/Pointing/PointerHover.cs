using Engine.Scenes;

namespace Engine.Pointing;

/// <summary>The things that a pointer is over: the one that it hits, and everything above that in the tree.</summary>
internal sealed class PointerHover
{
    private List<SceneObject> _over = [];
    private List<SceneObject> _before = [];

    /// <summary>Lost its press to a drag: until the release the pointer counts as not over it.</summary>
    public SceneObject? Barred { get; set; }

    public void Update(SceneObject? hit, PointerEvent e)
    {
        (_over, _before) = (_before, _over);
        _over.Clear();
        for (var at = hit; at is not null; at = at.Parent)
        {
            if (at == Barred) _over.Clear();
            else _over.Add(at);
        }
        foreach (var thing in _before)
            if (!_over.Contains(thing)) Pointer.Send<IPointerExit>(thing, e, static (handler, e) => handler.OnPointerExit(e));
        // a handler may bring another pointer event about; the list then belongs to that
        for (var i = 0; i < _over.Count; i++)
            if (!_before.Contains(_over[i])) Pointer.Send<IPointerEnter>(_over[i], e, static (handler, e) => handler.OnPointerEnter(e));
    }

    public void Forget()
    {
        _over.Clear();
        Barred = null;
    }
}
