using Client.Tutorial.Targets;
using Engine.Scenes;

namespace Client.Garage;

/// <summary>Makes a menu's key for parking known to the guided start before the menu was ever open.</summary>
public sealed class UIContextMenuParent : Component
{
    public TutorialEntityComponent ParkingElementEntity = null!;

    protected override void OnStart() => ParkingElementEntity.AssignObjToEntity();
}
