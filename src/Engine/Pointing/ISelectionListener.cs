namespace Engine.Pointing;

/// <summary>Hears when its object becomes the selected one, and when it no longer is.</summary>
public interface ISelectionListener
{
    void OnSelected() { }
    void OnDeselected() { }
}
