/*
 * Gives back the text that was last assigned, empty until then.
 */
namespace Client.Interface.Tooltips;

public sealed class GenericTextProvider : TooltipTextProvider
{
    public string Text { get; set; } = "";

    public override string ProvideText() => Text;
}
