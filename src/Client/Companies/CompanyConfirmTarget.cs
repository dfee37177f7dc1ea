using Client.Interface.Tooltips;
using Simulation.Localization;

namespace Client.Companies;

/// <summary>The key that orders name and logo. It asks again only when that costs notes.</summary>
public sealed class CompanyConfirmTarget : TwoClickTarget
{
    private bool _asksTwice;

    public override string TooltipText => Texts.Translate(ConfirmTerm);

    /// <param name="click">None while there is nothing to order.</param>
    /// <param name="asksTwice">True if the click pays.</param>
    public void Set(Action? click, bool asksTwice)
    {
        Bind(click);
        _asksTwice = asksTwice;
    }

    public override void OnElementTap()
    {
        if (!HasAction) return;

        if (_asksTwice && !FirstTapDone) Ask(isWorld: false);
        else Confirm();
    }
}
