using Client.Widgets;
using Engine.Pointing;

namespace Client.Interface.Tooltips;

/// <summary>Says what a key does that has only a sign, when the mouse rests on it.</summary>
public sealed class KeyName : UITooltipTarget
{
    public Term Name = null!;

    /// <summary>A press is for the key.</summary>
    public override void OnPointerDown(PointerEvent e) { }

    public override void DoShow()
    {
        if (!HasMoreToSay()) UITooltipManager.Current?.Set(this, CurrentSettings, IsWorld, Name.Text, null);
    }

    internal override string ProvideText() => Name.Text;

    /// <summary>Such as from which level on the key works.</summary>
    private bool HasMoreToSay() => Object.GetAll<UITooltipTarget>().Exists(other => other != this && other.Enabled && other.ProvideText().Length > 0);
}
