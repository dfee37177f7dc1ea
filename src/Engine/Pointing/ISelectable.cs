namespace Engine.Pointing;

/// <summary>Hears when its object becomes the selected one, and when it no longer is.</summary>
public interface ISelectable
{
    void OnSelected() { }
    void OnDeselected() { }
}
