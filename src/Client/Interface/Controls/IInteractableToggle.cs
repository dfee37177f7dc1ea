/*
 * Lets a caller enable or disable a control without knowing its type.
 */
namespace Client.Interface.Controls;

public interface IInteractableToggle
{
    void SetInteractable(bool interactable);
}
