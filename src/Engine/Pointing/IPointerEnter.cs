namespace Engine.Pointing;

/// <summary>Hears when a pointer comes over the object or anything below it in the tree.</summary>
public interface IPointerEnter
{
    void OnPointerEnter(PointerEvent e);
}
