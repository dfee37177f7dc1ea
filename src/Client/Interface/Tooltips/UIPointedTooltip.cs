using Engine.Scenes;

namespace Client.Interface.Tooltips;

/// <summary>A tooltip with an arrow towards its target.</summary>
public partial class UIPointedTooltip : UITooltip
{
    private UIPointer? _pointer;

    public void UpdatePointer() =>
        (_pointer ??= Get<UIPointer>()!).UpdatePointer(Pivot, MirrorHorizontal, MirrorVertical, RectTransform, TargetPosition);

    protected override void OnAfterWorld()
    {
        base.OnAfterWorld();
        if (Target.IsAlive()) UpdatePointer();
    }
}
