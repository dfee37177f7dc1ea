using Engine.Interface;
using Engine.Scenes;

namespace Client.PanelKit;

/// <summary>The parts of a panel's plain key.</summary>
public sealed class QelLibBtnText : Component
{
    public Label Text = null!;
    public Button Button = null!;
}
