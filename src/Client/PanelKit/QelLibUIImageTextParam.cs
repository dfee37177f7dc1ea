/*
 * Carries the words, the keys and the way out that QelLibUIImageTextPanel.SetData puts on its
 * panel.
 */
using Client.Widgets;

namespace Client.PanelKit;

public sealed class QelLibUIImageTextParam
{
    public bool AllowBackNavigation = true;
    public List<QelLibUIParamBase> Buttons = [];
    public Term? Content;
    public Term? Title;
}
