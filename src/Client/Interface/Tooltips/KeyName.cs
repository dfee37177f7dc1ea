using Client.Widgets;
using Engine.Interface;
using Engine.Pointing;

namespace Client.Interface.Tooltips;

/// <summary>Says what a key does that has only a sign, when the mouse rests on it.</summary>
public sealed class KeyName : UITooltipTarget
{
    public Term Name = null!;

    /// <summary>Finds the name of a sign that means the same everywhere.</summary>
    public static string? GetUsualTerm(string sign) => sign switch
    {
        "CloseThick" => "Tooltips/CLOSE",
        "PlusThick" => "Tooltips/GET_MORE",
        "Help" => "Tooltips/HELP",
        "Delete" => "Tooltips/REMOVE",
        "ArrowLeftBold" => "Tooltips/EARLIER",
        "ArrowRightBold" => "Tooltips/FURTHER",
        _ => null,
    };

    /// <summary>A press is for the key.</summary>
    public override void OnPointerDown(PointerEvent e) { }

    public override void DoShow()
    {
        IsWorld = Object.GetAbove<UiCanvas>() is { Root.IsWorld: true };
        if (!HasMoreToSay()) UITooltipManager.Current?.Set(this, CurrentSettings, IsWorld, Name.Text, null);
    }

    internal override string ProvideText() => Name.Text;

    /// <summary>Such as from which level on the key works.</summary>
    private bool HasMoreToSay() => Object.GetAll<UITooltipTarget>().Exists(other => other != this && other.Enabled && other.ProvideText().Length > 0);
}
