using Client.Widgets;

namespace Client.Interface.Tooltips;

/// <summary>Fixed words, one term after the other.</summary>
public sealed class DropDownTextProvider : TooltipTextProvider
{
    public List<Term> Terms = [];

    public override string ProvideText() => string.Concat(Terms);
}
