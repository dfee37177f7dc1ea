using Client.Interface.Dialogs;
using Engine.Scenes;

namespace Client.Interface.PanelKit;

/// <summary>Panels that any part of the game may fill and show. Who fills one last has it.</summary>
public sealed partial class QelLibUIManager : SceneSingleton<QelLibUIManager>
{
    /// <summary>Somebody from the company speaks to the player.</summary>
    public UIDynamicDialog CharacterPanel = null!;

    public void InstantHideAll() => CharacterPanel.ParentSceneObject.SetActive(false);
}
