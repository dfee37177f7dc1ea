using Client.Interface.Controls;
using Engine.Scenes;

namespace Client.Spare;

/// <summary>A price key that comes and goes with more than itself.</summary>
public sealed class UIIAPElementCard : UIIAPElement
{
    public SceneObject Target = null!;

    public override void Show() => Target.SetActive(true);
    public override void Hide() => Target.SetActive(false);
}
