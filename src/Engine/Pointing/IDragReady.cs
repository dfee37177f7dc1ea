namespace Engine.Pointing;

/// <summary>Hears a press from which a drag may follow, also when the press itself went to something on top: a gliding list halts under the finger.</summary>
public interface IDragReady
{
    void OnDragReady(PointerEvent e);
}
