namespace Engine.Pointing;

/// <summary>Hears each step of a drag that started on the object or below it. Whoever handles any part of a drag gets all of it.</summary>
public interface IDrag
{
    void OnDrag(PointerEvent e);
}
