using Client.Tutorial;

namespace Client.Hud.Icons;

/// <summary>Locks the keys of the build menu and of the shop. The guided start may use both at any level.</summary>
public sealed class UIBuildHUDElement : HUDLock<UIBuildHUDElement>
{
    public int BuildButtonUnlockLevel;

    public override bool IsRestricted => !TutorialTrigger.IsActive && base.IsRestricted;
    public override int AllowedLevel => BuildButtonUnlockLevel;
    public override string RestrictedName => "";

    public override void Init() => RestrictedElement.SetShort(this);
}
