using Engine.Interface;

namespace Client.PanelKit;

/// <summary>The keys of a menu, and what it stands beside.</summary>
public sealed class QelLibContextParam
{
    public List<QelLibUIParamBase> Buttons = [];
    public UiRect? RectTransformTarget;
}
