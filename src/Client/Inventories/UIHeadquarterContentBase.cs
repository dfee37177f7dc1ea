using Engine.Scenes;

namespace Client.Inventories;

/// <summary>A page of the headquarters.</summary>
public abstract class UIHeadquarterContentBase : Component
{
    public UIHeadquartersPanel.HeadquartersContentType ContentType;

    /// <summary>Once, and only in a game that is played with an inventory.</summary>
    public abstract void Init();

    public abstract void Show();
    public abstract void Hide();
}
