/*
 * Hears when a pointer leaves the object and everything below it in the tree.
 */
namespace Engine.Pointing;

public interface IPointerExit
{
    void OnPointerExit(PointerEvent e);
}
